import { TextWithEntitiesModel } from 'app/models/records/text-with-entities'
import { EMAIL_REGEX, URL_PATTERN } from 'app/utils/patterns'
import { convertTextWithEntitiesLinks } from './links'
import { doRangesOverlap, isValidRange } from './ranges'

jest.mock('app/config/build-config', () => ({ OWN_HOSTS: ['go.tolva.test', 'localhost:8081'] }))

const domains = ['twitch.tv', 'youtube.com']
const linksIn = (text: string, entities: Parameters<typeof convertTextWithEntitiesLinks>[0]['entities'] = []) =>
  convertTextWithEntitiesLinks({ text, entities }, domains).entities.map(({ range, data }) => [
    text.slice(range.start, range.end),
    'url' in data && data.url,
  ])

test.each([
  ['watch https://www.YouTube.com/watch?v=1\nnow', ['https://www.YouTube.com/watch?v=1']],
  ['twitch.tv?a and youtube.com', ['twitch.tv?a', 'youtube.com']],
  ['youtube.com/redirect?to=youtube.com', ['youtube.com/redirect?to=youtube.com']],
  ['youtube.community wwwxyoutube.com youtubexcom xgo.tolva.test', []],
  ['evil-youtube.com youtube.com.evil.example evil.example/youtu.be youtube.com@evil.example', []],
  [
    'clips.twitch.tv/a m.youtube.com/b https://youtu.be/c',
    ['clips.twitch.tv/a', 'm.youtube.com/b', 'https://youtu.be/c'],
  ],
  ['https://go.tolva.test/a localhost:8081/?linkType=b', ['https://go.tolva.test/a', 'localhost:8081/?linkType=b']],
  ['Look: youtube.com/a?b=1, twitch.tv/ana!? Or youtube.com.', ['twitch.tv/ana', 'youtube.com/a?b=1', 'youtube.com']],
  ['my clip (https://youtu.be/c), “twitch.tv/ana”', ['twitch.tv/ana', 'https://youtu.be/c']],
  ['İİİ twitch.tv/ana', ['twitch.tv/ana']], // its lower case is longer
])('links in %j', (text, links) => {
  expect(linksIn(text)).toEqual(links.map((link) => [link, link]))
})

test('100 KB of domains, in one word or in many, are parsed quickly', () => {
  const start = performance.now()
  expect(linksIn('youtube.com.'.repeat(9000))).toEqual([])
  expect(linksIn('youtube.com '.repeat(9000))).toHaveLength(9000)
  expect(performance.now() - start).toBeLessThan(5000)
})

test('a word that touches a mention isn’t linked, and the given list isn’t changed', () => {
  const mention = { type: 'user' as const, range: { start: 0, end: 4 }, data: { user_id: 'u' } }
  const entities = Object.freeze([mention])
  expect(linksIn('@anatwitch.tv twitch.tv', entities)).toEqual([
    ['@ana', false],
    ['twitch.tv', 'twitch.tv'],
  ])
})

test.each([
  ['an address', URL_PATTERN, ['example.com', 'HTTPS://a-b.example.com:80/x/~y.html?a=1&b=2#top', '127.0.0.1:3000/']],
  ['an e-mail address', EMAIL_REGEX, ['a.b+c@mail.example.com', '"any thing"@example.com', 'a@[10.0.0.1]']],
])('%s', (_, pattern, texts) => {
  expect(texts.filter((text) => !pattern.test(text))).toEqual([])
})

test.each([
  [
    'an address',
    URL_PATTERN,
    ['example', 'example.com/a b', '-a.com', 'a-.com', 'ftp://example.com', `${'a'.repeat(50_000)}!`],
  ],
  [
    'an e-mail address',
    EMAIL_REGEX,
    ['a@b', 'a..b@example.com', 'a b@example.com', 'a@example.com.', 'a@b@example.com'],
  ],
])('not %s', (_, pattern, texts) => {
  expect(texts.filter((text) => pattern.test(text))).toEqual([])
})

test('overlapping and invalid ranges are detected', () => {
  expect(doRangesOverlap({ start: 0, end: 4 }, { start: 4, end: 8 })).toBe(true)
  expect(doRangesOverlap({ start: 0, end: 9 }, { start: 4, end: 8 })).toBe(true)
  expect(doRangesOverlap({ start: 0, end: 4 }, { start: 5, end: 8 })).toBe(false)
  expect(isValidRange({ start: 0, end: 3 }, 'abc')).toBe(true)
  for (const range of [undefined, { start: 0, end: 4 }, { start: 2, end: 1 }, { start: 0.5, end: 1 }])
    expect(isValidRange(range, 'abc')).toBe(false)
})

test('trimming moves the entities along', () => {
  const draft = TextWithEntitiesModel.create({ text: '  twitch.tv \n' })
  draft.addEntity({ type: 'link', range: { start: 2, end: 11 }, data: { url: 'twitch.tv' } })
  draft.trimWhiteSpace()
  expect(draft).toMatchObject({ text: 'twitch.tv', entities: [{ range: { start: 0, end: 9 } }] })
})
