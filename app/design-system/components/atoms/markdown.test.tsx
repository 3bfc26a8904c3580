import { fireEvent, render, screen } from '@testing-library/react'
import { openInBrowser } from 'app/platform/links/in-app-browser'
import { wait } from 'app/utils/wait'
import { Linking } from 'react-native'
import { Markdown } from './markdown'

jest.mock('app/platform/links/in-app-browser', () => ({
  isBrowserAvailable: async () => true,
  openInBrowser: jest.fn(),
}))

test('links in Markdown open web pages and nothing else', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  render(<Markdown text="[page](https://example.org) and [call](tel:+12015550123) and [write](mailto:a@example.org)" />)
  for (const name of ['page', 'call', 'write']) fireEvent.click(screen.getByText(name))
  await wait(0)
  expect(jest.mocked(openInBrowser).mock.calls).toEqual([['https://example.org/']])
  expect(open).not.toHaveBeenCalled()
})
