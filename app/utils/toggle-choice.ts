/** Toggles `id` in a selection. New ones are appended, or replace the rest with `isSingle`. */
export const toggleChoice = <Id>(chosen: readonly Id[], id: Id, isSingle = false): Id[] => {
  if (chosen.includes(id)) return chosen.filter((one) => one !== id)
  return isSingle ? [id] : [...chosen, id]
}
