import type { Plugin } from 'vite';

export function templateTables(): Plugin[];
