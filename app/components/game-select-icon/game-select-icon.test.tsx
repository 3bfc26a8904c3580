import { fireEvent, render, screen } from '@testing-library/react'
import { GameSelectIcon } from '.'

test('the fallback replaces a missing or failed icon until a new one arrives', () => {
  const draw = (icon?: string, fallback?: string) => (
    <GameSelectIcon iconSource={icon} fallbackIconSource={fallback} text="Chess" />
  )
  const { container, rerender } = render(draw())
  const picture = () => container.querySelector('img')
  const shown = () => picture()?.getAttribute('src')
  expect(shown()).toBeUndefined()
  rerender(draw(undefined, 'https://a.example/game.png'))
  expect(shown()).toContain('game.png')
  rerender(draw('https://a.example/ana.png', 'https://a.example/game.png'))
  expect(shown()).toContain('ana.png')
  fireEvent.error(picture() as Element)
  expect(shown()).toContain('game.png')
  rerender(draw('https://a.example/ben.png', 'https://a.example/game.png'))
  expect(shown()).toContain('ben.png')
})

test('pressing the name selects the game', () => {
  const onSelectChange = jest.fn()
  render(<GameSelectIcon gameId="chess" text="Chess" onSelectChange={onSelectChange} />)
  fireEvent.click(screen.getByText('Chess'))
  expect(onSelectChange.mock.calls).toEqual([['chess', true]])
})
