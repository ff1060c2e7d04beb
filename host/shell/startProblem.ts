/** Something outside the program keeps it from starting; the message is the one sentence that the user gets. */
export class StartProblem extends Error {}
