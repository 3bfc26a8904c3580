/** Like `localeCompare`, which on phones creates a collator for each pair and takes seconds in long lists. */
export const compareText = new Intl.Collator().compare
