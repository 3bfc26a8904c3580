import { latestOnly } from './latest-only'
import { wait } from './wait'

test('jobs never overlap, and of those that had to wait only the newest runs', async () => {
  const log: string[] = []
  const save = latestOnly(async (state: string) => {
    log.push(`${state} starts`)
    await wait(state === 'slow' ? 50 : 0)
    log.push(`${state} ends`)
  })
  void save('slow')
  void save('skipped')
  await save('newest')
  await save('later')
  expect(log).toEqual(['slow starts', 'slow ends', 'newest starts', 'newest ends', 'later starts', 'later ends'])
})
