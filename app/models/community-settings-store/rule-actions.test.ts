import { storesForEachTest } from '../testing/start-stores'

const CLUB = 'healers-union'

const app = storesForEachTest('ana')
beforeEach(async () => {
  await app.stores.communitySettingsStore.setCommunity(CLUB)
  await app.stores.communitySettingsStore.fetchCommunityRules()
})

/** Titles of the published rules, in order. */
async function published() {
  const { communitySettingsStore: store } = app.stores
  const rules = store.communityRules.filter((rule) => rule.published)
  return rules.sort((one, other) => one.order_index - other.order_index).map(({ title }) => title)
}
const idOf = (title: string) =>
  app.stores.communitySettingsStore.communityRules.find((rule) => rule.title === title)?.id ?? ''

test('two users who reorder the rules at once keep both moves', async () => {
  const { communitySettingsStore: store } = app.stores
  const colleague = (await app.signInElsewhere('ana')).communitySettingsStore
  await colleague.setCommunity(CLUB)
  await colleague.fetchCommunityRules()
  await colleague.moveCommunityRule(CLUB, idOf('No blame on Mondays'), 0)
  await store.moveCommunityRule(CLUB, idOf('Say thank you'), 2)
  expect(await published()).toEqual(['No blame on Mondays', 'Stay in range', 'Say thank you'])
})

test('a rule’s move is undone if the server refuses it', async () => {
  const { communitySettingsStore: store } = app.stores
  const before = await published()
  await app.local.fail({ method: 'POST', path: '*/rules/order', status: 403 })
  const moving = store.moveCommunityRule(CLUB, idOf('Say thank you'), 2)
  expect((await published()).at(-1)).toBe('Say thank you') // at once
  expect((await moving).kind).not.toBe('ok')
  expect(await published()).toEqual(before)
})

test('a new rule whose response is lost exists once, and its id is known', async () => {
  const { communitySettingsStore: store } = app.stores
  await app.local.fail({ method: 'POST', path: '*/rules', status: 0, afterwards: true })
  const made = await store.addCommunityRule(CLUB, { title: 'Drink water' })
  await store.fetchCommunityRules()
  expect(store.communityRules.filter(({ title }) => title === 'Drink water')).toHaveLength(1)
  expect(made).toEqual({ kind: 'ok', id: idOf('Drink water') })
})
