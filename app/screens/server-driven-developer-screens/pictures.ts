const svg = (drawing: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="400" height="200">${drawing}</svg>`)}`

/** Inline pictures, so that the examples need no server. */
export const SCENERY = svg(
  '<path fill="#27306E" d="M0 0h400v200H0z"/><circle cx="300" cy="70" r="34" fill="#F58D6D"/><path fill="#151B44" d="M0 150l110-70 90 60 80-50 120 80v30H0z"/>',
)
export const EMBLEM = svg('<path fill="#3C68AE" d="M0 0h400v200H0z"/><circle cx="200" cy="100" r="60" fill="#fff"/>')
