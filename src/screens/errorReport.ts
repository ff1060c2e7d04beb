import type { AppInfo } from '../types/shell';

/** What the user may send to us after an error. */
export function errorReport(error: Error, componentStack?: string, appInfo?: AppInfo): string {
  return [
    'Kestrolia Designer Error Report',
    '='.repeat(32),
    '',
    `Version: ${appInfo?.version || 'Unknown'}`,
    `Platform: ${appInfo?.platform || 'Unknown'}`,
    '',
    `Error: ${error.message || 'Unknown error'}`,
    '',
    'Stack trace:',
    error.stack || 'No stack trace available',
    '',
    'Component stack:',
    componentStack || 'No component stack available',
  ].join('\n');
}
