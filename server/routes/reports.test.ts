/** @jest-environment node */
import type { CommunityReportRecord } from 'app/api/records/community-settings'
import { setTags, settleTag } from '../world/post-tags'
import { addPost } from '../world/posts'
import { ask } from './rights/ask'
import { setStage } from './rights/stage'

test('a report ignores forged fields, and is pending only once however often it is sent', async () => {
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
  // The second request is a retry after a lost response. For the owner, the report is already settled.
  expect([await dismiss('moderator'), await dismiss('moderator'), await dismiss('owner')]).toEqual([200, 200, 404])
  await report('spam')
  expect(await review()).toHaveLength(1)
})

test('a post reported to several communities is pending once in each; an unknown community is rejected', async () => {
  const world = setStage()
  const answers: number[] = []
  for (const community_id of ['mail-club', 'club', undefined, 'invented']) {
    const report = { category: 'cheating', community_id }
    answers.push((await ask(world, 'friend', 'POST /report-media/club-post', report)).status)
  }
  expect(answers).toEqual([200, 200, 200, 404])
  for (const club of ['club', 'mail-club']) {
    const { text } = await ask(world, 'moderator', `GET /communities/${club}/review-actions`)
    expect(text.match(/"cheating"/g)).toHaveLength(1)
  }
})

test.each([
  ['deletes their post', 'hermit', 'DELETE /user-media/', undefined],
  ['edits their post', 'hermit', 'PATCH /user-media/', { text: 'Nothing to see' }],
  ['isn’t a member and deletes their comment', 'stranger', 'DELETE /comments/', undefined],
])('a user who %s after a report can still be penalised, once', async (_, author, change, given) => {
  const world = setStage()
  const post = addPost(world, { user_id: 'hermit', text: 'Buy gold' })
  setTags(world, post, { communities: ['club'] })
  settleTag(world, post, 'club', 'approved', 'owner')
  const comment = await ask(world, 'stranger', 'POST /comments/user-media/club-post', { comment: 'Buy gold' })
  const [kind, { id }] = author === 'hermit' ? ['media', post] : ['comment', JSON.parse(comment.text)]
  for (const who of ['friend', 'owner']) await ask(world, who, `POST /report-${kind}/${id}`, { category: 'cheating' })
  const waiting = async () => {
    const { text } = await ask(world, 'moderator', 'GET /communities/club/review-actions')
    const all: CommunityReportRecord[] = JSON.parse(text)
    return all.filter(({ category }) => category === 'cheating')
  }

  expect((await ask(world, author, change + id, given)).status).toBe(200)
  const reports = await waiting()
  expect(reports.map((one) => [one.reported_user_id, one.canRemove])).toEqual(Array(2).fill([author, false]))
  const ban = async (who: string) => {
    const path = `POST /communities/club/user-reports/${reports[0]?.id}/take-action`
    return (await ask(world, who, path, { penalty_type: 'ban' })).status
  }
  expect([await ban('moderator'), await ban('owner')]).toEqual([200, 404])
  expect(await waiting()).toEqual([]) // what others have reported is settled with it
})
