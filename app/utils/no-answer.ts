/** An outside service gave no answer, as without a network: nobody needs a crash report of it. */
export class NoAnswer extends Error {}
