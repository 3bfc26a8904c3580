/** Phones have all code at hand. */
export {}
