/** @jest-environment node */
import { ask } from './rights/ask'
import { setStage } from './rights/stage'

test('a report says only what its sender may say, and waits once however often it is sent', async () => {
  const world = setStage()
  const review = async () => {
    const { text } = await ask(world, 'moderator', 'GET /communities/club/review-actions')
    const reports: { id: string; reported_user_id: string; category: string }[] = JSON.parse(text)
    return reports.filter(({ reported_user_id }) => ['hermit', 'owner'].includes(reported_user_id))
  }
  const forged = { reported_user_id: 'owner', id: 'report', settled: {}, reporter_user_id: 'owner' }
  const report = (category: string) =>
    ask(world, 'stranger', 'POST /report-user/hermit', { category, community_id: 'club', ...forged })
  for (const category of ['spam', 'spam', 'suspicious-account']) await report(category)
  const [open, ...more] = await review()
  expect(open).toMatchObject({ reported_user_id: 'hermit', category: 'suspicious-account' })
  expect(more).toEqual([])

  const dismiss = async (who: string) =>
    (await ask(world, who, `POST /communities/club/user-reports/${open?.id}/dismiss`)).status
  // The second time because the answer was lost; the owner learns that it is settled.
  expect([await dismiss('moderator'), await dismiss('moderator'), await dismiss('owner')]).toEqual([200, 200, 404])
  await report('spam')
  expect(await review()).toHaveLength(1)
})
