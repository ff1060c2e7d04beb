/** Something outside the program keeps it from starting; the message is the one sentence that the user gets. */
export class StartProblem extends Error {}

interface DeadBrowser {
  program: string;
  /** It never let the program in. */
  isClosedToUs: boolean;
}

/** Why the browser that shows the windows isn't there. */
export function browserProblem({ program, isClosedToUs }: DeadBrowser): StartProblem {
  if (isClosedToUs) return new StartProblem("Ubuntu's own Chromium doesn't let Kestrolia Designer in, but Google Chrome does: please install that one.");
  return new StartProblem(`The browser that shows Kestrolia Designer's windows doesn't start or stops at once (${program}).`);
}
