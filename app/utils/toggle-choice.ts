/** Toggles `id` in a selection. New ones are appended or, with `isSingle`, replace the rest. */
export const toggleChoice = <Id>(chosen: readonly Id[], id: Id, isSingle = false): Id[] => {
  if (chosen.includes(id)) return chosen.filter((one) => one !== id)
  return isSingle ? [id] : [...chosen, id]
}
