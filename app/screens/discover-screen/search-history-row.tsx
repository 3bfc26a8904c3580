import { useNavigation } from '@react-navigation/native'
import { CommunityAvatar, EventAvatar, UserAvatar } from 'app/design-system/components/atoms/avatar'
import { Icon } from 'app/design-system/components/atoms/icon'
import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { Panel } from 'app/design-system/components/molecules/panel'
import { VerifiedText } from 'app/design-system/components/molecules/verified-text'
import { useTask } from 'app/dialogs/use-task'
import { translate } from 'app/i18n/translate'
import type { SearchHistoryObject } from 'app/models/discover-store/recommended'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { StyleSheet, View } from 'react-native'
import { DiscoverScreenContext } from './discover-screen-context'
import { isOpenable, openFound } from './open-found'

const SIZE = 42

export const SearchHistoryRow = observer(function SearchHistoryRow({
  searchObject,
}: {
  searchObject: SearchHistoryObject
}) {
  const { discoverStore } = useStores()
  const { setSearchText } = use(DiscoverScreenContext)
  const navigation = useNavigation()
  const { isBusy, run } = useTask()
  const { id, object_type, object_id } = searchObject
  const text = searchObject.text ?? ''

  const open = () => {
    if (!isOpenable(object_type) || !object_id) return setSearchText(text)
    void discoverStore.postUserSearchHistory({ object_type, object_id })
    openFound(navigation, object_type, object_id)
  }
  return (
    <Panel
      leftComponent={<Picture searchObject={searchObject} />}
      middleComponent={
        <VerifiedText
          text={text}
          verified={searchObject.verified}
          fontPreset="CALLOUT_BOOK"
          containerStyle={styles.text}
        />
      }
      rightComponent={
        <IconButton
          icon="loneX"
          size={14}
          color="lightGrey"
          hitSlop={20}
          loading={isBusy}
          accessibilityLabel={`${translate('common.remove')} ${text}`}
          onPress={() => void run(() => discoverStore.deleteUserSearchHistory(id))}
        />
      }
      accessibilityLabel={text}
      onPress={open}
    />
  )
})

function Picture({ searchObject: { object_type, text, img_url } }: { searchObject: SearchHistoryObject }) {
  if (object_type === 'user') return <UserAvatar size={SIZE} source={img_url} username={text} />
  if (object_type === 'event') return <EventAvatar size={SIZE} />
  if (object_type === 'community') return <CommunityAvatar size={SIZE} source={img_url} />
  return (
    <View style={styles.glyph}>
      <Icon icon="discover" size={18} color="grey" />
    </View>
  )
}

const styles = StyleSheet.create({
  text: { flexGrow: 1, flexShrink: 1 },
  glyph: { width: moderateScale(SIZE), height: moderateScale(SIZE), alignItems: 'center', justifyContent: 'center' },
})
