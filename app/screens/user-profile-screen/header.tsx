import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { CollapsibleTabViewContext } from 'app/design-system/components/molecules/collapsible-tab-view'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { RootNavigation } from 'app/go-to/root-navigation'
import { translate } from 'app/i18n/translate'
import { useParentScreenModel } from 'app/models/navigation-store/use-screen-model'
import { clamp } from 'app/utils/numbers'
import { observer } from 'mobx-react-lite'
import { use, useState } from 'react'
import { useDerivedValue } from 'react-native-reanimated'
import { UserProfileActionMenu } from './action-menu'

/** Scroll distances between which the name fades into the bar. */
const FADES_IN = { from: 50, to: 175 }

const isPushed = () => {
  const homes = RootNavigation.getRootState()?.routes?.filter(({ name }) => name === 'homeStack') ?? []
  return homes.length > 1
}

export const Header = observer(function Header() {
  const page = useParentScreenModel('UserProfile')
  const { currentTabScrollY } = use(CollapsibleTabViewContext)
  const [hasBack] = useState(isPushed)
  const menu = useSheetRef()
  const titleOpacity = useDerivedValue(
    () => clamp(((currentTabScrollY?.value ?? 0) - FADES_IN.from) / (FADES_IN.to - FADES_IN.from), 0, 1),
    [currentTabScrollY],
  )
  return (
    <>
      <NavigationBar
        backgroundColor="white"
        leftPreset={hasBack ? 'back_button' : 'social_side_bar'}
        titleText={page.userProfile?.username}
        titleOpacity={titleOpacity}
        // Until the profile has loaded, the menu would offer to add existing friends.
        {...(page.userProfile && {
          rightIcon: 'ellipsis',
          rightIconSize: 18,
          rightIconColor: 'grey',
          rightAccessibilityLabel: translate('common.actions'),
          onRightPress: () => menu.current?.present(),
        })}
      />
      <UserProfileActionMenu sheetRef={menu} />
    </>
  )
})
