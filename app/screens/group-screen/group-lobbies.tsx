import { BottomSheet, useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { translate } from 'app/i18n/translate'
import type { Group } from 'app/models/group-store/group'
import type { Lobby } from 'app/models/lobby-store/lobby'
import { FriendActivityItem, FriendActivityMenu } from 'app/screens/friend-activity'
import { moderateScale } from 'app/theme/scale'
import { usePageColumn } from 'app/utils/use-page-column'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

/** Above each other in one column; more of them go on to the side. */
const ROWS = 2

/** The lobbies that members are in, to join. */
export const GroupLobbies = observer(function GroupLobbies({ group }: { group: Group }) {
  const { lobbies } = group
  const { width } = usePageColumn()
  const sheet = useSheetRef()
  const [chosenId, setChosenId] = useState<string>()
  const chosen = lobbies.find(({ id }) => id === chosenId)
  const open = ({ id }: Lobby) => {
    setChosenId(id)
    sheet.current?.present()
  }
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
        {chosen ? <FriendActivityMenu lobby={chosen} hideMenu={() => sheet.current?.dismiss()} /> : null}
      </BottomSheet>
    </>
  )
})

const styles = StyleSheet.create({
  strip: { gap: moderateScale(10), paddingHorizontal: moderateScale(20), paddingTop: moderateScale(14) },
  column: { gap: moderateScale(10) },
})
