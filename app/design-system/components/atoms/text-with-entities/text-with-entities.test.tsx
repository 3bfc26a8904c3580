import { fireEvent, render, screen } from '@testing-library/react'
import { openURLOrApp } from 'app/platform/links/open-link'
import { LiveTextWithEntities, TextWithEntities } from './text-with-entities'

jest.mock('app/platform/links/open-link')

test.each([
  ['tonight’s stream', 'https://twitch.tv/ana', 'https://twitch.tv/ana'],
  ['twitch.tv/ana', 'https://elsewhere.example', 'twitch.tv/ana'],
])('the link "%s" with %s behind it opens %s', (shown, url, opened) => {
  const entities = [{ type: 'link' as const, range: { start: 6, end: 6 + shown.length }, data: { url } }]
  render(<TextWithEntities textWithEntities={{ text: `Watch ${shown} with me`, entities }} />)
  fireEvent.click(screen.getByRole('link', { name: shown }))
  expect(openURLOrApp).toHaveBeenLastCalledWith({ url: opened })
})

const breaks = (count: number) => '\n'.repeat(count)

test.each([
  ['hundreds of line breaks are shortened', `a${breaks(990)}@b`, `a${breaks(3)}@b`],
  ['lines that only look empty are shortened', `a${'\n \u2800\u200b'.repeat(300)}@b`, `a${breaks(3)}@b`],
  ['a gap of 20 lines is kept', `a${'\r\n'.repeat(20)}@b`, `a${'\r\n'.repeat(20)}@b`],
  ['the lines of a verse are kept', `a\n  b${'\n\nc '.repeat(30)}@b`, `a\n  b${'\n\nc '.repeat(30)}@b`],
])('in a displayed text, %s; while it is edited, all lines show', (_, text, shown) => {
  const mention = { type: 'user' as const, range: { start: text.length - 2, end: text.length }, data: { user_id: 'b' } }
  for (const entities of [[], [mention]]) {
    const content = { textWithEntities: { text, entities } }
    expect(render(<TextWithEntities {...content} />).container.textContent).toBe(shown)
    expect(render(<LiveTextWithEntities {...content} />).container.textContent).toBe(text)
  }
})
