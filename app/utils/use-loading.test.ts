import { act, renderHook } from '@testing-library/react'
import { reportReconnect } from 'app/platform/lifecycle/app-return'
import { useLoading } from './use-loading'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const comeBack = () =>
  act(async () => {
    reportReconnect()
    await jest.advanceTimersByTimeAsync(1000)
  })

test.each(['before', 'after'])('a request that fails %s a return is repeated once', async (time) => {
  const answers: ((result: { kind: string }) => void)[] = []
  const { result } = renderHook(() => useLoading(() => new Promise((resolve) => answers.push(resolve))))
  const answer = (kind: string) => act(async () => answers.at(-1)?.({ kind }))
  await comeBack()
  expect(answers).toHaveLength(0) // `load` hasn't been called yet

  await act(async () => void result.current.load())
  if (time === 'before') await answer('server')
  await comeBack()
  if (time === 'after') await answer('server')
  expect([answers.length, result.current.state]).toEqual([2, 'pending'])

  await answer('server')
  expect([answers.length, result.current.state]).toEqual([2, 'error'])
  await comeBack()
  await answer('ok')
  await comeBack()
  expect([answers.length, result.current.state]).toEqual([3, 'done'])
})
