/** "." and ".." would reach another endpoint, and URL parsers read "%2e" as a dot too: escape them twice. */
const segment = (value: string) =>
  encodeURIComponent(value).replace(/^\.{1,2}$/, (dots) => dots.replaceAll('.', '%252E'))

/**
 * A server path that escapes each inserted value: path`/users/${id}/badges`. Lists are joined with commas, which stay
 * unescaped. `Http` strips the braces around values, "/users/{u1}/badges"; analytics leave out what is between them.
 */
export const path = (parts: TemplateStringsArray, ...values: (string | number | readonly string[])[]) =>
  String.raw(
    { raw: parts },
    ...values.map((value) => {
      const all = [value].flat().map((one) => segment(String(one)))
      return `{${all.join(',')}}`
    }),
  )

/** The URL path, without the braces around values. */
export const toUrl = (path: string) => path.replace(/[{}]/g, '')

/** Without ids, names and codes: "/users/{}/badges". */
export const toPattern = (path: string) => path.replace(/{[^}]*}/g, '{}')
