import type { Result } from 'app/api/result'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { useTask } from 'app/dialogs/use-task'
import { translate } from 'app/i18n/translate'
import type { Stale } from 'app/models/helpers/call-api'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { prompt } from 'app/platform/overlays/dialogs'

const plain = (name: string) => name.trim().toLowerCase()

/** Leaves or deletes the group after asking, and closes its pages. */
export function useEndGroup(navigation: ScreenProps<'groupDetailsScreen'>['navigation'], groupId: string) {
  const { groupStore } = useStores()
  const { run } = useTask()

  const end = async (task: (groupId: string) => Promise<Result | Stale>) => {
    if (!(await run(() => task(groupId))) || !navigation.isFocused()) return
    navigation.goBack() // the group's own page then closes itself
  }
  const confirmDeletion = () =>
    showGeneralAlert({
      titleTx: 'groupDetailsScreen.confirmDeleteGroupTitle',
      messageTx: 'groupDetailsScreen.confirmDeleteGroupDescription',
      buttons: [
        { tx: 'common.cancel', style: 'cancel' },
        { tx: 'common.confirm', onPress: () => void end(groupStore.deleteGroup) },
      ],
    })
  return {
    leave: () =>
      showGeneralAlert({
        titleTx: 'groupDetailsScreen.leaveGroupAlertMessage',
        buttons: [
          { tx: 'common.cancel', style: 'cancel' },
          { tx: 'common.leave', onPress: () => void end(groupStore.leaveGroup) },
        ],
      }),
    /** The name has to be typed first. */
    remove: (name: string) =>
      prompt(
        translate('groupDetailsScreen.confirmDeleteGroupNameTitle'),
        translate('groupDetailsScreen.confirmDeleteGroupNameDescription'),
        [
          { text: translate('common.cancel'), style: 'cancel' },
          {
            text: translate('common.delete'),
            onPress: (typed) => {
              if (plain(typed) === plain(name)) confirmDeletion()
            },
          },
        ],
      ),
  }
}
