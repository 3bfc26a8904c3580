import { render } from '@testing-library/react'
import { Text } from './text'

test('direction marks can’t disguise a URL', () => {
  const { container } = render(
    <Text>
      {'\u202emoc.live '}
      <Text text={'\u2067moc.avlot'} />
    </Text>,
  )
  expect(container.textContent).toBe('moc.live moc.avlot')
})
