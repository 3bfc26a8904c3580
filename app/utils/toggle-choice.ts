/** The choice after a press on `id`. A new one comes last, or alone where only one may be chosen. */
export const toggleChoice = <Id>(chosen: readonly Id[], id: Id, isSingle = false): Id[] => {
  if (chosen.includes(id)) return chosen.filter((one) => one !== id)
  return isSingle ? [id] : [...chosen, id]
}
