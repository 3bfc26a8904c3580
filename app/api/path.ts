/** "." and ".." would climb to another endpoint, and URLs read "%2e" as a dot too: a second escape makes them plain text. */
const segment = (value: string) =>
  encodeURIComponent(value).replace(/^\.{1,2}$/, (dots) => dots.replaceAll('.', '%252E'))

/**
 * A server path with each inserted value kept inside its own segment: path`/users/${id}/badges`. Lists are joined with
 * commas, which stay. Until `Http` sends it the values stand in braces, "/users/{u1}/badges": reports leave them out.
 */
export const path = (parts: TemplateStringsArray, ...values: (string | number | readonly string[])[]) =>
  String.raw(
    { raw: parts },
    ...values.map((value) => {
      const all = [value].flat().map((one) => segment(String(one)))
      return `{${all.join(',')}}`
    }),
  )

/** As servers know it. */
export const toUrl = (path: string) => path.replace(/[{}]/g, '')

/** Without ids, names and codes: "/users/{}/badges". */
export const toPattern = (path: string) => path.replace(/{[^}]*}/g, '{}')
