import { mergeWritten } from './merge-written'

test.each(['contentStore', 'mediaStore', 'directMessageStore'])(
  '%s keeps saved fields that the app doesn’t know',
  (store) => {
    const merged = mergeWritten({ [store]: { mine: 1, both: 'own' } }, { [store]: { both: 'other', others: 2 } })
    expect(merged[store]).toMatchObject({ mine: 1, both: 'own', others: 2 })
  },
)
