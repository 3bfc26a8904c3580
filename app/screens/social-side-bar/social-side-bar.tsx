import type { DrawerContentComponentProps } from '@react-navigation/drawer'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { translate } from 'app/i18n/translate'
import { SafeAreaView } from 'react-native-safe-area-context'
import { BeingBuilt } from '../being-built-screen'
import { friends } from '../shared-assets'
import { OwnStrip } from './own-strip'
import { styles } from './social-side-bar.styles'

/** What the home drawer holds. */
export const SocialSideBar = ({ navigation }: DrawerContentComponentProps) => (
  <SafeAreaView edges={['top']} style={styles.fill}>
    <NavigationBar
      titleTx="common.friends"
      rightIcon="loneX"
      rightAccessibilityLabel={translate('common.close')}
      onRightPress={navigation.closeDrawer}
    />
    <OwnStrip navigation={navigation} />
    <BeingBuilt titleTx="beingBuilt.peopleTitle" tx="beingBuilt.people" picture={friends} />
  </SafeAreaView>
)
