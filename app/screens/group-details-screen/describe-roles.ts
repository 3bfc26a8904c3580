import { translate } from 'app/i18n/translate'
import { upperFirst } from 'app/utils/text'

/** "All Roles", "Admin & Member", "Admin + 2 Roles". */
export function describeRoles(chosen: readonly string[], all: readonly string[]) {
  if (!chosen.length) return translate('groupDetailsManageRolesScreen.noRoles')
  if (chosen.length === all.length) return translate('groupDetailsManageRolesScreen.allRoles')
  const [first, second] = chosen.map(upperFirst)
  if (chosen.length <= 2) return [first, second].filter(Boolean).join(' & ')
  return `${first} + ${chosen.length - 1} ${translate('groupDetailsManageRolesScreen.roles')}`
}
