import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { ThemeSource } from './windows';

const loadingLines = ['Initializing workspace...', 'Loading components...', 'Preparing templates...', 'Starting application...'];

interface SplashNeeds {
  /** Where the program's own files lie. */
  resources: string;
  version: string;
  buildDate: string | undefined;
  theme: ThemeSource;
}

/**
 * Covers the first page for 1.5 seconds while the program starts underneath. It needs no script:
 * a page that is busy starting still shows it, and a page that fails doesn't keep it.
 */
export function createSplash({ resources, version, buildDate, theme }: SplashNeeds): string {
  const photo = readFileSync(join(resources, 'build', 'splash.webp')).toString('base64'); // part of the page, so that it is there at once
  const date = buildDate ? new Date(buildDate).toLocaleDateString('en-US', { month: 'short', day: 'numeric', year: 'numeric' }) : 'Dev';
  // the style comes first: the picture in it takes a moment to arrive, and words before it would stand on the bare page meanwhile
  return `
<style>
#splash { position: fixed; inset: 0; z-index: 2147483647; display: grid; grid-template-columns: 1fr 1fr; cursor: default;
  color-scheme: ${theme === 'system' ? 'light dark' : theme}; background: light-dark(#f7f7f7, #1e1e1e); color: light-dark(#1c1c1c, #eee);
  font: 14px var(--font-sans, system-ui); animation: splash-out .25s 1.5s forwards }
#splash .photo { background: linear-gradient(to right, #0000 40%, #0003), linear-gradient(to top, #0009, #0000 60%), url(data:image/webp;base64,${photo}) center / cover }
#splash .words { position: relative; display: flex; flex-direction: column; align-items: center; justify-content: center }
#splash strong { margin-top: 8px; font-size: 40px; font-weight: 600; letter-spacing: -.02em }
#splash em { margin-top: 12px; font-size: 12px; font-style: normal; letter-spacing: .14em; text-transform: uppercase; opacity: .7 }
#splash .lines { height: 20px; margin-top: 56px; overflow: hidden; text-align: center; line-height: 20px; opacity: .8 }
#splash .lines div { animation: splash-lines ${loadingLines.length * 0.8}s steps(${loadingLines.length}) infinite }
#splash .lines span { display: block }
#splash .bar { width: 220px; height: 2px; margin-top: 14px; overflow: hidden; background: #8884 }
#splash .bar div { width: 40%; height: 100%; background: currentColor; animation: splash-bar 2s ease-in-out infinite }
#splash small { position: absolute; bottom: 24px; font-size: 12px; opacity: .6 }
@keyframes splash-out { from { pointer-events: none } to { pointer-events: none; opacity: 0; visibility: hidden } }
@keyframes splash-lines { to { transform: translateY(-100%) } }
@keyframes splash-bar { from { transform: translateX(-100%) } to { transform: translateX(250%) } }
</style>
<div id="splash" aria-hidden="true">
  <div class="photo"></div>
  <div class="words">
    <svg viewBox="0 0 32 32" fill="currentColor" width="72"><path d="M15.5 27C13 22 8.5 19.5 2 19.5V5.5C9 7 14 11.5 15.5 18Z"/><path d="M16.5 27C19 22 23.5 19.5 30 19.5V5.5C23 7 18 11.5 16.5 18Z" opacity=".6"/></svg>
    <strong>Kestrolia</strong>
    <em>Professional Photo Book Design</em>
    <div class="lines"><div>${loadingLines.map(line => `<span>${line}</span>`).join('')}</div></div>
    <div class="bar"><div></div></div>
    <small id="version-text">Version ${version} • Build ${date}</small>
  </div>
</div>`;
}
