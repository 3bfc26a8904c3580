import { Icon } from 'app/design-system/components/atoms/icon'
import { Text } from 'app/design-system/components/atoms/text'
import { BottomSheet, type BottomSheetProps } from 'app/design-system/components/molecules/bottom-sheet'
import { BottomSheetFlatList } from 'app/design-system/components/molecules/bottom-sheet/scrolls'
import { UserRow } from 'app/design-system/components/molecules/rows/user-row'
import { type TxKey, translate } from 'app/i18n/translate'
import type { Community } from 'app/models/community-store/community'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'

type PersonaSwitcherBottomSheetProps = Partial<Omit<BottomSheetProps, 'children'>> & {
  headerTx?: TxKey
  /** By default all that the user may post for. */
  communities?: readonly Community[] | null
  /** Not set while users post as themselves. */
  selectedCommunity?: Community | null
  /** Must also close the sheet, which otherwise stays open. */
  onSelectCommunity: (community: Community | null) => void
}

/** Lets users choose whether to post as themselves or as one of their communities. */
export const PersonaSwitcherBottomSheet = observer(function PersonaSwitcherBottomSheet({
  headerTx = 'createPostScreen.writeAs',
  communities,
  selectedCommunity,
  onSelectCommunity,
  ...sheet
}: PersonaSwitcherBottomSheetProps) {
  const { userStore, communityStore } = useStores()
  const isGiven = Boolean(communities)
  useEffect(() => {
    if (!isGiven) void communityStore.fetchUserCommunities(userStore.id ?? '')
  }, [isGiven, communityStore, userStore])

  const offered = communities ?? communityStore.communitiesWithPermission('post_for_community')
  return (
    <BottomSheet snapPoints={['50%']} accessibilityLabel={translate(headerTx)} {...sheet}>
      <BottomSheetFlatList
        data={[null, ...offered]}
        keyExtractor={(community: Community | null) => community?.id ?? ''}
        ListHeaderComponent={<Text tx={headerTx} fontPreset="CALLOUT_MEDIUM" style={styles.header} />}
        renderItem={({ item: community }: { item: Community | null }) => {
          const isSelected = (selectedCommunity?.id ?? null) === (community?.id ?? null)
          return (
            <UserRow
              avatar={community ? community.img_url : userStore.profilePictureUrl}
              avatarSize={42}
              title={community ? community.name : userStore.username}
              verified={community ? true : Boolean(userStore.verified)}
              rightComponent={isSelected ? <Icon icon="checkLine" size={16} color="tolvaBlue" /> : undefined}
              onPressButton={() => onSelectCommunity(community)}
            />
          )
        }}
      />
    </BottomSheet>
  )
})

const styles = StyleSheet.create({
  header: { paddingHorizontal: moderateScale(20), paddingVertical: moderateScale(12) },
})
