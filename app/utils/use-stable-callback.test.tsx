import { render } from '@testing-library/react'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { useStableCallback } from './use-stable-callback'

test('an observer’s event handler sees the latest props, even in effects of the same commit', () => {
  const seen: string[] = []
  let later = () => {}
  const Page = observer(({ name }: { name: string }) => {
    const tell = useStableCallback(() => seen.push(name))
    useEffect(() => {
      later = tell
    }, [])
    useEffect(() => void tell(), [name])
    return null
  })
  const { rerender } = render(<Page name="ana" />)
  rerender(<Page name="ben" />)
  later()
  expect(seen).toEqual(['ana', 'ben', 'ben'])
})
