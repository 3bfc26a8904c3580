import { LONGEST } from 'app/api/records/limits'
import type { Group } from 'app/models/group-store/group'
import { goToSpecialTextInputScreen } from 'app/navigators/go-to'
import type { ScreenProps } from 'app/navigators/routes'
import { closerOfTopPage } from 'app/utils/closer-of-top-page'

type Navigation = ScreenProps<'groupDetailsScreen'>['navigation']

/** Opens the page that edits the group's name. */
export const renameGroup = (navigation: Navigation, group: Group) =>
  goToSpecialTextInputScreen(navigation, {
    headerTx: 'groupDetailsScreen.groupNameHeader',
    initialValue: group.name,
    placeholderTx: 'groupDetailsScreen.groupNamePlaceholder',
    descriptionTx: 'groupDetailsScreen.groupNameDescription',
    maxLength: LONGEST.groupName,
    async handleDone(name, setLoading, setErrorTx) {
      const closeEditor = closerOfTopPage(navigation)
      setLoading(true)
      const { kind } = await group.updateGroup({ name })
      setLoading(false)
      if (kind === 'stale') return
      if (kind === 'bad-request') return setErrorTx('groupDetailsScreen.inappropriateName')
      if (kind === 'conflict') return setErrorTx('groupDetailsScreen.groupNameConflict')
      if (kind !== 'ok') return setErrorTx('errors.default')
      closeEditor()
    },
  })
