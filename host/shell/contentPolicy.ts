import { config } from '../config';

/** What pages may load. They open no connections of their own: all traffic to outside services runs in the host. */
export function contentPolicy(developmentServer: string | undefined): string {
  const { domain, port } = config.objectStorage;
  const inDevelopment = (...sources: string[]): string[] => (developmentServer ? sources : []);
  const directives = {
    'default-src': ["'self'"],
    'script-src': ["'self'", ...inDevelopment("'unsafe-inline'"), "'wasm-unsafe-eval'"],
    'style-src': ["'self'", "'unsafe-inline'"],
    'font-src': ["'self'"],
    'img-src': ["'self'", 'data:', `https://*.${domain}${port ? `:${port}` : ''}`],
    'connect-src': ["'self'", ...inDevelopment(developmentServer ?? '', (developmentServer ?? '').replace('http', 'ws'))],
    'frame-ancestors': ["'none'"],
    'base-uri': ["'self'"],
    'form-action': ["'self'"],
    'object-src': ["'none'"],
  };
  return Object.entries(directives)
    .map(([name, sources]) => [name, ...sources].join(' '))
    .join('; ');
}
