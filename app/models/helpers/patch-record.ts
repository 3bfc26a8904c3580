import { getMembers, type IStateTreeNode } from 'mobx-state-tree'

/** Lays a server's answer over a known record: a field that it left out keeps its value, and so does the app's own. */
export function patchRecord(record: IStateTreeNode, answer: object) {
  const { properties } = getMembers(record)
  for (const [key, value] of Object.entries(answer)) if (key in properties) Reflect.set(record, key, value)
}
