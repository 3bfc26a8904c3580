/** Matches a text that is only a URL, with or without scheme. */
export const URL_PATTERN =
  /^(https?:\/\/)?(([a-z\d]+(-+[a-z\d]+)*\.)+[a-z]{2,}|(\d{1,3}\.){3}\d{1,3})(:\d+)?(\/[-a-z\d%_.~+]*)*(\?[;&a-z\d%_.~+=-]*)?(#[-a-z\d_]*)?$/i

/** Matches a text that is only an e-mail address. */
export const EMAIL_REGEX =
  /^([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(\[(\d{1,3}\.){3}\d{1,3}\]|([a-z\d-]+\.)+[a-z]{2,})$/i

export const isValidUrl = (text: string) => URL_PATTERN.test(text)

export const isValidEmail = (text: unknown) => EMAIL_REGEX.test(String(text).toLowerCase())
