import { Announcement } from 'app/design-system/components/atoms/announcement'
import { List, type ListHandle } from 'app/design-system/components/atoms/list'
import { Loader } from 'app/design-system/components/atoms/loader'
import { Text } from 'app/design-system/components/atoms/text'
import { ListEnd } from 'app/design-system/components/molecules/list-state'
import { UserRow } from 'app/design-system/components/molecules/rows/user-row'
import { useStores } from 'app/models/root-store/root-store-context'
import { keepFocus } from 'app/platform/keep-focus'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

/** The people that can be mentioned in the text being typed. Shown only meanwhile. */
export const MentionsView = observer(function MentionsView({
  containerStyle,
}: {
  containerStyle?: StyleProp<ViewStyle>
}) {
  const { mentionsStore } = useStores()
  const { searchString, loadingSearch, hasFailed, noSearchResults } = mentionsStore
  const list = useRef<ListHandle>(null)
  useEffect(() => list.current?.scrollToOffset({ offset: 0 }), [searchString])
  if (!mentionsStore.mentionsViewVisible) return null

  return (
    <View {...keepFocus} style={[styles.fill, containerStyle]}>
      {loadingSearch || noSearchResults ? (
        <Announcement style={styles.notice}>
          {loadingSearch ? <Loader size={25} color={palette.grey} /> : null}
          <Text
            tx={loadingSearch ? 'common.searching' : 'mentionsView.noResultsFor'}
            fontPreset="SUBBODY_BOOK"
            color="darkGrey"
          />
          <Text text={`"${searchString}"`} fontPreset="SUBBODY_MEDIUM" color="darkGrey" numberOfLines={1} />
        </Announcement>
      ) : null}
      {hasFailed ? <ListEnd state="error" onRetry={() => mentionsStore.search(searchString)} /> : null}
      <List
        ref={list}
        data={mentionsStore.mentionsListItems}
        keyExtractor={({ id }) => id}
        keepsPlace={false}
        keyboardShouldPersistTaps="always"
        keyboardDismissMode="none"
        renderItem={({ item: { id, username, profilePicUrl } }) => (
          <UserRow
            avatar={profilePicUrl ?? ''}
            title={username ?? ''}
            onPressButton={() => mentionsStore.setSelectedMentionItemId(id ?? '')}
          />
        )}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: palette.white },
  notice: { width: '100%', alignItems: 'center', gap: moderateScale(4), padding: moderateScale(16) },
})
