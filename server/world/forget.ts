/** Ways for `onDeletion`, by how a part names people. */

/** In keys, alone or with others, as "event person". */
export function forgetKeys(all: Map<string, unknown> | Set<string>, person: string) {
  for (const key of all.keys()) if (key.split(' ').includes(person)) all.delete(key)
}

/** As keys themselves. */
export function forgetOwner(all: Map<{ id: string }, unknown>, person: string) {
  for (const owner of all.keys()) if (owner.id === person) all.delete(owner)
}

/** In sets, and as the owner of one. */
export function forgetInSets(all: Map<string, Set<string>>, person: string) {
  all.delete(person)
  for (const people of all.values()) people.delete(person)
}

/** In fields of records, which go with them. */
export const forgetRecords =
  <T>(...fields: (keyof T)[]) =>
  (all: Map<string, T>, person: string) => {
    for (const [key, record] of all) if (fields.some((field) => record[field] === person)) all.delete(key)
  }

/** In JSON that was sent once. What describes them keeps only their id; a chat's name may list theirs among others. */
export function withoutPerson(json: string, person: string, username = '') {
  if (!json.includes(`"${person}"`)) return json
  const isOfPerson = (value: { id?: string; user_id?: string } | null) => [value?.id, value?.user_id].includes(person)
  const wordless = (value: object) =>
    Object.fromEntries(
      Object.entries(value).map(([key, one]) => [key, typeof one === 'string' && one !== person ? '' : one]),
    )
  return JSON.stringify(
    JSON.parse(json, (key, value) => {
      if (typeof value === 'string') return /name$/i.test(key) ? value.replaceAll(username, '') : value
      return isOfPerson(value) ? wordless(value) : value
    }),
  )
}
