import { getCommunityFigures } from './get-community-figures'

test.each([
  [[9, 0, 0], '1-10 Members'],
  [[10, 1, 1], '10-50 Members • 1 Event • 1 Post'],
  [[199, 2, 999], '100-200 Members • 2 Events • 999 Posts'],
  [[200, 1000, 1999], '200+ Members • 1k Events • 1.9k Posts'],
  [[0, 999_999, 1_000_000], '999.9k Events • 1m Posts'],
  [[0, 0, 0], ''],
])('%j members, events and posts are shown as “%s”', ([membersCount = 0, eventsCount = 0, postsCount = 0], text) => {
  expect(getCommunityFigures({ membersCount, eventsCount, postsCount })).toBe(text)
})
