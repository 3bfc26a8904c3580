/** No-op in browsers: they forget what was picked with the page. */
export {}
