/** No-op: browsers release picked files with the page. */
export {}
