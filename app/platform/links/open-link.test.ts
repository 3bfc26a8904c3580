import { openInBrowser } from 'app/platform/links/in-app-browser'
import { deliverLink, openOutside, resolveShortLink } from 'app/platform/links/links'
import { openLink, openURLOrApp } from './open-link'

jest.mock('app/config/build-config', () => ({
  SHORT_LINK_HOSTS: ['go.tolva.test'],
  OWN_HOSTS: ['go.tolva.test', 'tolva.test'],
}))
jest.mock('app/platform/links/links')
jest.mock('app/platform/links/in-app-browser', () => ({
  isBrowserAvailable: async () => true,
  openInBrowser: jest.fn(),
}))

beforeEach(() => jest.resetAllMocks())

test.each([
  ['https://example.org/a b', 'https://example.org/a%20b'],
  ['example.org/http-guide', 'http://example.org/http-guide'],
  ['example.org:8080', 'http://example.org:8080/'],
  ['tel:+12015550123?http', null],
  ['javascript:alert("http")', null],
  [' java\nscript:alert(1)', null],
  ['sms:youtube.com/http', null],
  ['not an address', null],
])('%j opens %s', async (url, opened) => {
  await openLink({ url })
  await openURLOrApp({ url })
  expect(openInBrowser).toHaveBeenCalledTimes(opened ? 2 : 0)
  if (opened) expect(openInBrowser).toHaveBeenCalledWith(opened)
  expect(openOutside).not.toHaveBeenCalled()
})

test.each([
  ['https://m.youtube.com/watch?v=1', true],
  ['YouTu.be/1', true],
  ['https://twitch.tv/ana', true],
  ['https://example.org/?from=youtube.com', false],
  ['https://notyoutube.com', false],
  ['https://twitch.tv.example.org', false],
])('%s goes to its app: %s', async (url, expected) => {
  await openURLOrApp({ url })
  expect(openOutside).toHaveBeenCalledTimes(expected ? 1 : 0)
  expect(openInBrowser).toHaveBeenCalledTimes(expected ? 0 : 1)
})

test.each([
  ['https://tolva.test/?linkType=community&communityId=owls', true],
  ['https://tolva.test.evil.example/?linkType=community&communityId=owls', false],
  ['https://tolva.test/?linkType=connectCode&code=theirs', false],
])('%s opens its page in the app: %s', async (url, expected) => {
  await openURLOrApp({ url })
  expect(jest.mocked(deliverLink).mock.calls).toEqual(expected ? [[url]] : [])
  expect(openInBrowser).toHaveBeenCalledTimes(expected ? 0 : 1)
})

test('our own short links open in the app if they resolve, otherwise in the browser', async () => {
  jest.mocked(resolveShortLink).mockResolvedValueOnce('https://tolva.test/?linkType=event')
  await openURLOrApp({ url: 'go.tolva.test/abc' })
  expect(deliverLink).toHaveBeenCalledWith('https://tolva.test/?linkType=event')
  expect(openInBrowser).not.toHaveBeenCalled()

  jest.mocked(resolveShortLink).mockRejectedValueOnce(new Error('no connection'))
  await openURLOrApp({ url: 'go.tolva.test/abc' })
  expect(openInBrowser).toHaveBeenCalledTimes(1)
})
