import { useIsFocused } from '@react-navigation/native'
import { BottomSheet, useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { translate } from 'app/i18n/translate'
import type { Group } from 'app/models/group-store/group'
import type { Lobby } from 'app/models/lobby-store/lobby'
import { useIsAppActive } from 'app/platform/lifecycle/app-state'
import { usePageColumn } from 'app/platform/window/use-page-column'
import { FriendActivityItem, FriendActivityMenu } from 'app/screens/friend-activity'
import { moderateScale } from 'app/theme/scale'
import { usePolling } from 'app/utils/use-polling'
import { observer } from 'mobx-react-lite'
import { clone } from 'mobx-state-tree'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

/** Lobbies per column. Further columns scroll horizontally. */
const ROWS = 2
/** Polled, since lobbies start and end at any time. */
const POLL_MILLIS = 10_000

/** The lobbies that members are in, to join. */
export const GroupLobbies = observer(function GroupLobbies({ group }: { group: Group }) {
  const { lobbies } = group
  const { width } = usePageColumn()
  const sheet = useSheetRef()
  /** A copy, so that the sheet can still show a lobby that has left the list. */
  const [opened, setOpened] = useState<Lobby>()
  const chosen = lobbies.find(({ id }) => id === opened?.id) ?? opened
  const open = (lobby: Lobby) => {
    setOpened(clone(lobby))
    sheet.current?.present()
  }
  const isLooking = [useIsFocused(), useIsAppActive()].every(Boolean)
  usePolling(group.getGroupLobbies, POLL_MILLIS, isLooking)
  const columns = Array.from({ length: Math.ceil(lobbies.length / ROWS) }, (_, at) =>
    lobbies.slice(at * ROWS, (at + 1) * ROWS),
  )
  const isWide = columns.length > 1
  return (
    <>
      {lobbies.length ? (
        <ScrollView
          horizontal
          scrollEnabled={isWide}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        >
          {columns.map((column) => (
            <View
              key={column[0]?.id}
              style={[styles.column, { width: isWide ? width * 0.6 : width - moderateScale(40) }]}
            >
              {column.map((lobby) => (
                <FriendActivityItem key={lobby.id} item={lobby} onPress={open} />
              ))}
            </View>
          ))}
        </ScrollView>
      ) : null}
      <BottomSheet
        sheetRef={sheet}
        snapPoints={['60%']}
        accessibilityLabel={chosen?.name || translate('common.lobby')}
        onDismiss={() => void group.getGroupLobbies()}
      >
        {chosen ? <FriendActivityMenu lobby={chosen} hideMenu={(then) => sheet.current?.dismiss(then)} /> : null}
      </BottomSheet>
    </>
  )
})

const styles = StyleSheet.create({
  strip: { gap: moderateScale(10), paddingHorizontal: moderateScale(20), paddingTop: moderateScale(14) },
  column: { gap: moderateScale(10) },
})
