/** Helpers for `onDeletion`, one for each way in which slices refer to people. */

/** For keys that consist of ids, such as "event person". */
export function forgetKeys(all: Map<string, unknown> | Set<string>, person: string) {
  for (const key of all.keys()) if (key.split(' ').includes(person)) all.delete(key)
}

/** For keys that are people. */
export function forgetOwner(all: Map<{ id: string }, unknown>, person: string) {
  for (const owner of all.keys()) if (owner.id === person) all.delete(owner)
}

/** For sets of ids, by the id of their owner. */
export function forgetInSets(all: Map<string, Set<string>>, person: string) {
  all.delete(person)
  for (const people of all.values()) people.delete(person)
}

/** Deletes records that refer to the person in one of these fields. */
export const forgetRecords =
  <T>(...fields: (keyof T)[]) =>
  (all: Map<string, T>, person: string) => {
    for (const [key, record] of all) if (fields.some((field) => record[field] === person)) all.delete(key)
  }

/**
 * For saved JSON. Objects that describe the person keep no text but their id. Their username is also removed from other
 * names, since a chat's name may include it.
 */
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
