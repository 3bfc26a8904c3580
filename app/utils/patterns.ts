/** A whole text that is a web address, with or without its scheme. */
export const URL_PATTERN =
  /^(https?:\/\/)?(([a-z\d]+(-+[a-z\d]+)*\.)+[a-z]{2,}|(\d{1,3}\.){3}\d{1,3})(:\d+)?(\/[-a-z\d%_.~+]*)*(\?[;&a-z\d%_.~+=-]*)?(#[-a-z\d_]*)?$/i

/** A whole text that is an e-mail address. */
export const EMAIL_REGEX =
  /^([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(\[(\d{1,3}\.){3}\d{1,3}\]|([a-z\d-]+\.)+[a-z]{2,})$/i
