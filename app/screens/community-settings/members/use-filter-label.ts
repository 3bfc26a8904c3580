import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { upperFirst } from 'app/utils/text'

/** "All Roles", "Admin & Moderator", "Admin + 2 Roles". An observer calls this. */
export function useFilterLabel() {
  const { roles, selectedRolesFilter } = useStores().communitySettingsStore
  const [first, second] = selectedRolesFilter.map(upperFirst)
  const count = selectedRolesFilter.length
  if (!first || count === roles.length) return translate('communityManagePeople.allRoles')
  if (!second) return first
  if (count === 2) return `${first} & ${second}`
  return `${first} + ${count - 1} ${translate('communityManagePeople.roles')}`
}
