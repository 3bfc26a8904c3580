import { Screen } from 'app/components/screen'
import { useLoad } from 'app/components/use-load'
import { Icon, ListState, NavigationBar, Text } from 'app/design-system'
import { List } from 'app/design-system/components/atoms/list'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { DMCell, DMCellSeparator } from './dm-cell'

/** Conversations that strangers have started, until the user answers them. */
export const DMRequestsScreen = observer(function DMRequestsScreen({ navigation }: ScreenProps<'dmRequestsScreen'>) {
  const { directMessageStore } = useStores()
  const { state, reload } = useLoad(directMessageStore.getPendingDMContexts)

  return (
    <Screen statusBarColor={palette.navBG} testID="DMRequests.Screen">
      <NavigationBar
        titleTx="directMessageScreen.messageRequests"
        leftPreset="back_button"
        onLeftPress={navigation.goBack}
      />
      <View style={styles.header}>
        <Icon icon="info" size={18} color="lightGrey" />
        <Text tx="directMessageScreen.messageRequestsHeader" fontPreset="SMALL_BOOK" color="grey" style={styles.info} />
      </View>
      <List
        data={directMessageStore.orderedPendingContexts}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <DMCell dmContext={item} />}
        ItemSeparatorComponent={DMCellSeparator}
        showsVerticalScrollIndicator={false}
        ListEmptyComponent={
          <ListState state={state} onRetry={reload}>
            <Text
              tx="directMessageScreen.noMessageRequests"
              fontPreset="BODY_BOOK"
              color="darkGrey"
              textAlign="center"
              style={styles.empty}
            />
          </ListState>
        }
        style={styles.list}
      />
    </Screen>
  )
})

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    padding: moderateScale(16),
    borderBottomWidth: 1,
    borderColor: palette.passiveGrey,
    backgroundColor: palette.white,
  },
  info: { flex: 1 },
  list: { backgroundColor: palette.white },
  empty: { marginTop: moderateScale(40) },
})
