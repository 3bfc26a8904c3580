import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native'
import { BeingBuilt } from 'app/components/being-built'
import { Screen } from 'app/components/screen'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { type TxKey, translate, txKey } from 'app/i18n/translate'

const titleOf = (route: string) => translate(`${route}.title` as TxKey, { defaultText: readable(route) })

/** "eventDetailsScreen" → "Event Details", "userProfileScreen" → "Profile", "dmScreen" → "DM" */
const readable = (route: string) =>
  route
    .replace(/^user(?=[A-Z])|Screen$| Tab$/g, '')
    .replace(/^(dm|lfg|cs2)(?=[A-Z]|$)/, (short) => `${short.toUpperCase()} `)
    .replace(/([a-z0-9])([A-Z])/g, '$1 $2')
    .replace(/^./, (first) => first.toUpperCase())
    .replace(/^(.+) Edit$/, 'Edit $1')
    .trim()

/** A tab's first page has no back button, unless its whole home was pushed over something. */
const coversAnother = (navigation?: NavigationProp<ParamListBase>): boolean => {
  if (!navigation) return false
  const { type, index } = navigation.getState()
  return (type === 'stack' && index > 0) || coversAnother(navigation.getParent())
}

/** Screens that show the floating lobby card. */
const withLobby = ['discoverScreen', 'eventsScreen']

export const BeingBuiltScreen = () => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const { name } = useRoute()
  return (
    <Screen screenOverlayOptions={{ showLobbyDetailWidget: withLobby.includes(name) }}>
      <NavigationBar
        leftPreset={coversAnother(navigation) ? 'back_button' : 'social_side_bar'}
        rightPreset={coversAnother(navigation) ? undefined : 'notifications'}
        titleText={titleOf(name)}
      />
      <BeingBuilt tx={txKey(`beingBuilt.${name}`)} txOptions={{ defaultTx: 'beingBuilt.page' }} />
    </Screen>
  )
}
