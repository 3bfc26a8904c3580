import { Environment } from 'app/models/environment'
import { RootStoreModel } from 'app/models/root-store/root-store'
import { openBanner } from './posting-banner'

test('signing out hides the banner of an upload and suppresses later ones', async () => {
  const { userStore } = RootStoreModel.create({ userStore: { id: 'user-ana' } }, new Environment())
  const shown: unknown[] = []
  const banner = openBanner(userStore, {
    showInAppNotification: ({ progress, autoHide }) => void shown.push([progress, autoHide]),
  })
  banner.showInAppNotification({ progress: 40 })
  void userStore.logout()
  banner.showInAppNotification({ progress: 50 })
  banner.showInAppNotification({ messageTx: 'alerts.somethingWentWrong', autoHide: 4 })
  expect(shown).toEqual([
    [40, undefined],
    [40, 0.1],
  ])
})
