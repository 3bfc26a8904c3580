/** Phones have no mouse. */
export {}
