/** Something outside the program keeps it from starting; the message is the one sentence that the user gets. */
export class StartProblem extends Error {}

interface DeadBrowser {
  program: string;
  /** What it wrote before it ended. */
  lastWords: string;
  /** It never let the program in. */
  isClosedToUs: boolean;
}

/** Why the browser that shows the windows isn't there. */
export function browserProblem({ program, lastWords, isClosedToUs }: DeadBrowser, env = process.env): StartProblem {
  if (/platform failed to initialize|Missing X server|Failed to connect to Wayland/i.test(lastWords)) {
    const display = env.DISPLAY || env.WAYLAND_DISPLAY;
    return new StartProblem(`The display ${display} can't be reached. Please start Kestrolia Designer on the desktop, as the user who is logged in there.`);
  }
  if (isClosedToUs) return new StartProblem("Ubuntu's own Chromium doesn't let Kestrolia Designer in, but Google Chrome does: please install that one.");
  return new StartProblem(`The browser that shows Kestrolia Designer's windows doesn't start or stops at once (${program}).`);
}
