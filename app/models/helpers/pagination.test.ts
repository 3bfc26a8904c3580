import type { Result } from 'app/api/result'
import { flow, toGenerator, types } from 'mobx-state-tree'
import type { Flow, Stale } from './call-api'
import { loadPage, PaginationInfoModel } from './pagination'

interface Answered {
  items: string[]
  pagination: { isEndOfFeed: boolean; totalCount: number }
}
type Answer = Result<Answered>

/** A paginated list on a server with five letters. */
const letters = 'abcde'.split('')
const answer = async ({ limit, offset }: { limit: number; offset: number }): Promise<Answer | Stale> => ({
  kind: 'ok',
  items: letters.slice(offset, offset + limit),
  pagination: { isEndOfFeed: offset + limit >= letters.length, totalCount: letters.length },
})

const server = jest.fn(answer)
const Feed = types
  .model({ items: types.array(types.string), pages: types.optional(PaginationInfoModel, { limit: 2 }) })
  .actions((self) => ({
    load: flow(function* (refresh?: boolean): Flow {
      yield* loadPage(self.pages, {
        refresh,
        load: (page) => toGenerator(server(page)),
        show: ({ items }, put) => put(self.items, items),
      })
    }),
  }))

beforeEach(() => server.mockReset().mockImplementation(answer))

test('pages load in order until the end, and a refresh starts over', async () => {
  const feed = Feed.create()
  for (const expected of ['ab', 'abcd', 'abcde', 'abcde']) {
    await feed.load()
    expect(feed.items.join('')).toBe(expected)
  }
  expect(server).toHaveBeenCalledTimes(3)
  expect(feed.pages.totalCount).toBe(5)
  await feed.load(true)
  expect(feed.items.join('')).toBe('ab')
})

test('a page that contains only known items also loads the next one', async () => {
  const feed = Feed.create()
  await feed.load()
  letters.unshift('x', 'y') // posted meanwhile
  await feed.load()
  letters.splice(0, 2)
  expect(feed.items.join('')).toBe('abcd')
})

test('a list ends if the server keeps repeating a page', async () => {
  const feed = Feed.create()
  server.mockImplementation(async () => ({
    kind: 'ok',
    items: ['a', 'b'],
    pagination: { isEndOfFeed: false, totalCount: 5 },
  }))
  await feed.load()
  await feed.load()
  expect([feed.items.join(''), feed.pages.isEndOfFeed]).toEqual(['ab', true])
})

test('a request while another is under way does nothing', async () => {
  const feed = Feed.create()
  await Promise.all([feed.load(), feed.load(), feed.load(true)])
  expect(server).toHaveBeenCalledTimes(1)
  expect(feed.items.join('')).toBe('ab')
})

test('after a failed refresh, paging continues where it was', async () => {
  const feed = Feed.create()
  await feed.load()
  server.mockResolvedValueOnce({ kind: 'server' })
  await feed.load(true)
  await feed.load()
  expect(feed.items.join('')).toBe('abcd')
})

test('an invalid item is dropped, and the others stay', async () => {
  const report = jest.spyOn(console, 'error').mockReturnValue()
  const feed = Feed.create()
  server.mockResolvedValueOnce({ ...(await answer({ limit: 2, offset: 0 })), items: ['a', 5] } as never)
  await feed.load()
  expect(feed.items.join('')).toBe('a')
  expect(report).toHaveBeenCalledTimes(1)
  await feed.load()
  expect(feed.items.join('')).toBe('acd')
})

test('a list ends even if its pagination is nested in the response', async () => {
  const Events = types
    .model({ events: types.array(types.string), pages: types.optional(PaginationInfoModel, { limit: 2 }) })
    .actions((self) => ({
      load: flow(function* (): Flow {
        yield* loadPage(self.pages, {
          load: function* (page): Flow<Result<{ data: Answered }> | Stale> {
            const result = yield* toGenerator(server(page))
            return result.kind === 'ok' ? { kind: 'ok', data: result } : result
          },
          show: ({ data }, put) => put(self.events, data.items),
        })
      }),
    }))
  const store = Events.create()
  for (let page = 0; page < 5; page++) await store.load()
  expect([store.events.join(''), server.mock.calls.length]).toEqual(['abcde', 3])
})
