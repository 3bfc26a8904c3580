import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { CommunityRulesScreen } from 'app/screens/community-rules-screen/community-rules-screen'
import { until } from 'app/utils/testing/until'
import { goToJoinCommunity } from '.'
import { navigationPush } from './navigate'

const crypt = {
  id: 'the-crypt',
  name: 'The Crypt',
  description: '',
  img_url: '',
  is_deactivated: 0,
  is_private: 1,
  entry_type: 'code',
}

test('a closed community asks for its code even before it has loaded, except from invited users', async () => {
  Object.assign(screens, { communityRules: CommunityRulesScreen, exclusiveCommunityCode: () => null })
  const app = openApp()
  const { api } = app.rootStore.environment
  jest.spyOn(api, 'fetchCommunity').mockResolvedValue({ kind: 'ok', community: crypt })
  jest.spyOn(api, 'fetchCommunityRules').mockResolvedValue({ kind: 'ok', communityRules: [] })
  jest.spyOn(api, 'getCommunityAgeVerificationStatus').mockResolvedValue({ kind: 'ok', data: { status: 'verified' } })
  const communityId = crypt.id
  const openPage = async () => {
    await app.do(() => {})
    return app.getPages().at(-1)
  }

  await app.do(() => goToJoinCommunity(null, { communityId, source: 'event-represent-community' }))
  await until(async () => (await openPage()) === 'exclusiveCommunityCode')
  expect(app.getPages()).not.toContain('communityRules')

  await app.do(() => navigationPush('communityRules', { communityId, communityInviteId: 'invite', isForAccept: true }))
  await app.do(() => until(() => app.rootStore.communityStore.communities.get(communityId)?.min_age_status != null))
  expect(await openPage()).toBe('communityRules')
})
