/** An outside service didn't respond, e.g. without a network. Not worth a crash report. */
export class NoAnswer extends Error {}
