import { getMembers, type IStateTreeNode } from 'mobx-state-tree'

/** Updates a record from a response. Fields missing there, such as the app's own, keep their values. */
export function patchRecord(record: IStateTreeNode, answer: object) {
  const { properties } = getMembers(record)
  for (const [key, value] of Object.entries(answer)) if (key in properties) Reflect.set(record, key, value)
}
