import type { Plugin } from 'vite';

export function parsedTables(): Plugin;
