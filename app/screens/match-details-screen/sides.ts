import { translate } from 'app/i18n/translate'
import { themePalette } from 'app/theme'

/** The colour of the team of the user whose statistics these are, or of the opposing team. */
export const getSideColor = (isUsersTeam: boolean) => (isUsersTeam ? themePalette.seafoamBlue : themePalette.fadedRed)

export const getSideName = (isUsersTeam: boolean) =>
  translate(isUsersTeam ? 'matchDetails.ownTeam' : 'matchDetails.otherTeam')
