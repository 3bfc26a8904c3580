/** A part's props, all optional, prefixed by its name: `titleText` and `titleColor` for `text` and `color` of the title. */
export type Prefixed<Part extends string, Props> = {
  [Name in keyof Props & string as `${Part}${Capitalize<Name>}`]?: Props[Name]
}

/** The props of one part without their prefix. Absent ones are left out, so that defaults apply. */
export const partProps = <Props>(props: object, part: string) =>
  Object.fromEntries(
    Object.entries(props)
      .filter(([name, value]) => name.startsWith(part) && value !== undefined)
      .map(([name, value]) => [name.charAt(part.length).toLowerCase() + name.slice(part.length + 1), value]),
  ) as Partial<Props>
