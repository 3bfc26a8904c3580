/** As `localeCompare`, for which phones' engine makes a new collator for each pair: long lists would take seconds. */
export const compareText = new Intl.Collator().compare
