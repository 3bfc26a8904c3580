/** "." and ".." would climb to another endpoint, and URLs read "%2e" as a dot too: a second escape makes them plain text. */
const segment = (value: string) =>
  encodeURIComponent(value).replace(/^\.{1,2}$/, (dots) => dots.replaceAll('.', '%252E'))

/**
 * A server path with each inserted value kept inside its own segment: path`/users/${id}/badges`.
 * Lists are joined with commas, which stay.
 */
export const path = (parts: TemplateStringsArray, ...values: (string | number | readonly string[])[]) =>
  String.raw(
    { raw: parts },
    ...values.map((value) =>
      [value]
        .flat()
        .map((one) => segment(String(one)))
        .join(','),
    ),
  )
