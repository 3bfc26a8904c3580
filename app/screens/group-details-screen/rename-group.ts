import { LONGEST } from 'app/api/records/limits'
import type { Group } from 'app/models/group-store/group'
import type { ScreenProps } from 'app/navigators/routes'
import { editText } from '../special-text-input-screen/edit-text'

type Navigation = ScreenProps<'groupDetailsScreen'>['navigation']

/** Opens the page that edits the group's name. */
export const renameGroup = (navigation: Navigation, group: Group) =>
  editText(navigation, {
    headerTx: 'groupDetailsScreen.groupNameHeader',
    initialValue: group.name,
    placeholderTx: 'groupDetailsScreen.groupNamePlaceholder',
    descriptionTx: 'groupDetailsScreen.groupNameDescription',
    maxLength: LONGEST.groupName,
    save: (name) => group.updateGroup({ name }),
    failures: {
      'bad-request': 'groupDetailsScreen.inappropriateName',
      conflict: 'groupDetailsScreen.groupNameConflict',
    },
  })
