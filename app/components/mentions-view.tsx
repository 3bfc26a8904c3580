import { Announcement } from 'app/design-system/components/atoms/announcement'
import { List, type ListHandle } from 'app/design-system/components/atoms/list'
import { Loader } from 'app/design-system/components/atoms/loader'
import { Text } from 'app/design-system/components/atoms/text'
import { ListEnd } from 'app/design-system/components/molecules/list-state'
import { UserRow } from 'app/design-system/components/molecules/rows/user-row'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { useAnnouncedCount } from 'app/platform/accessibility/use-announced-count'
import { listOfField, optionOfList } from 'app/platform/inputs/combobox'
import { keepFocus } from 'app/platform/inputs/keep-focus'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

/** Suggests people while the user types a mention. */
export const MentionsView = observer(function MentionsView({
  containerStyle,
}: {
  containerStyle?: StyleProp<ViewStyle>
}) {
  const { mentionsStore } = useStores()
  const { searchString, loadingSearch, hasFailed, noSearchResults, activeIndex } = mentionsStore
  const people = mentionsStore.mentionsViewVisible ? mentionsStore.mentionsListItems : []
  const list = useRef<ListHandle>(null)
  useEffect(() => list.current?.scrollToOffset({ offset: 0 }), [searchString])
  useEffect(() => {
    if (activeIndex >= 0) void list.current?.scrollToIndex({ index: activeIndex, viewPosition: 0.5 })
  }, [activeIndex])
  useAnnouncedCount(loadingSearch ? 0 : people.length, `@${searchString}`)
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
      <View {...listOfField(translate('discoverScreen.people'))} style={styles.list}>
        <List
          ref={list}
          role="none"
          data={people}
          extraData={activeIndex}
          keyExtractor={({ id }) => id}
          keepsPlace={false}
          keyboardShouldPersistTaps="always"
          keyboardDismissMode="none"
          renderItem={({ item: { id, username, profilePicUrl }, index }) => (
            <View style={index === activeIndex && styles.active}>
              <UserRow
                avatar={profilePicUrl ?? ''}
                title={username ?? ''}
                option={optionOfList({ index, count: people.length, isActive: index === activeIndex })}
                onPressButton={() => mentionsStore.setSelectedMentionItemId(id ?? '')}
              />
            </View>
          )}
        />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: palette.white },
  list: { flexGrow: 1, flexShrink: 1 },
  active: { backgroundColor: palette.passiveGrey },
  notice: { width: '100%', alignItems: 'center', gap: moderateScale(4), padding: moderateScale(16) },
})
