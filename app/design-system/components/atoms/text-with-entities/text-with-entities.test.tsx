import { fireEvent, render, screen } from '@testing-library/react'
import { openURLOrApp } from 'app/utils/open-link'
import { TextWithEntities } from './text-with-entities'

jest.mock('app/utils/open-link')

test.each([
  ['tonight’s stream', 'https://twitch.tv/ana', 'https://twitch.tv/ana'],
  ['twitch.tv/ana', 'https://elsewhere.example', 'twitch.tv/ana'],
])('the link "%s" with %s behind it opens %s', (shown, url, opened) => {
  const entities = [{ type: 'link' as const, range: { start: 6, end: 6 + shown.length }, data: { url } }]
  render(<TextWithEntities textWithEntities={{ text: `Watch ${shown} with me`, entities }} />)
  fireEvent.click(screen.getByRole('link', { name: shown }))
  expect(openURLOrApp).toHaveBeenLastCalledWith({ url: opened })
})
