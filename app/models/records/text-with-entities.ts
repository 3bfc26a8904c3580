import type { TextEntityRecord, TextRange } from 'app/api/records/text-entities'
import { applySnapshot, getSnapshot, type Instance, isStateTreeNode, types } from 'mobx-state-tree'
import { safeString } from '../helpers/fields'
import { firstFit, listOf, number, oneOf, orNull, plainModel, record, text } from '../helpers/plain-model'

const RangeModel = types.model('Range', { start: types.number, end: types.number }).actions((self) => ({
  update(start = 0, end = 0) {
    self.start = start
    self.end = end
  },
  /** Moves the range by `delta`, unless it starts before `position`. */
  shift(delta: number, position = 0) {
    if (self.start < position) return
    self.start += delta
    self.end += delta
  },
}))

const TextEntityUserModel = types.model('TextEntityUser', {
  type: types.literal('user'),
  range: RangeModel,
  data: types.model('TextEntityUserData', { user_id: safeString() }),
})

const TextEntityLinkModel = types.model('TextEntityLink', {
  type: types.literal('link'),
  range: RangeModel,
  data: types.model('TextEntityLinkData', { url: safeString() }),
})

const TextEntityModel = types.union(TextEntityUserModel, TextEntityLinkModel)

type TextEntity = Instance<typeof TextEntityModel>

const range = record<TextRange>({ start: number, end: number })

const readEntities = listOf(
  firstFit<TextEntityRecord | null>(
    record({ type: oneOf('user'), range, data: record({ user_id: orNull(text, '') }) }),
    record({ type: oneOf('link'), range, data: record({ url: orNull(text, '') }) }),
    () => null,
  ),
)

/** The mentions and links of a text that isn't being edited. Others, which later versions may add, are left out. */
export const TextEntitiesModel = plainModel('TextEntities', (value) =>
  readEntities(value).filter((entity) => entity !== null),
)

/** An editable text with mentions and links. */
export const TextWithEntitiesModel = types
  .model('TextWithEntities', { text: safeString(), entities: types.array(TextEntityModel) })
  .actions((self) => ({
    setText(text: string) {
      self.text = text
    },
    addEntity(entity: TextEntityRecord) {
      self.entities.push(entity)
    },
    /** Copies the entities: they may belong to another node. */
    setEntities(entities: readonly (TextEntity | TextEntityRecord)[]) {
      applySnapshot(
        self.entities,
        entities.map((entity) => (isStateTreeNode(entity) ? getSnapshot(entity) : entity)),
      )
    },
    setEntitiesFromSnapshot(entities: TextEntityRecord[]) {
      applySnapshot(self.entities, entities)
    },
    removeEntity(entity: TextEntity) {
      self.entities.remove(entity)
    },
    clearEntities() {
      self.entities.clear()
    },
    clear() {
      self.text = ''
      self.entities.clear()
    },
    trimWhiteSpace() {
      const text = self.text ?? ''
      const rest = text.trimStart()
      for (const { range } of self.entities) range.shift(rest.length - text.length)
      self.text = rest.trimEnd()
    },
  }))

export interface TextWithEntities extends Instance<typeof TextWithEntitiesModel> {}
