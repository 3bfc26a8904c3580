interface Person {
  user_id: string
}

/** For filters: placeholders give way to whom the server has listed. */
export const notAmong = (listed: readonly Person[]) => (one: Person) =>
  !listed.some(({ user_id }) => user_id === one.user_id)
