export function findBrowser(env?: Record<string, string | undefined>, platform?: string): string | undefined;
export function isConfined(program: string): boolean;
