import { useFocusEffect } from '@react-navigation/native'
import { BadgedView } from 'app/design-system/components/atoms/badged-view'
import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { usePageColumn } from 'app/platform/window/use-page-column'
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { View } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated from 'react-native-reanimated'
import { LOBBY_DETAIL_WIDGET_MARGIN, styles } from './lobby-detail-widget.styles'
import { OpenCard } from './open-card'
import { useSlide } from './use-slide'

/** The floating lobby card on the main screens; a swipe to the left collapses it. */
export const LobbyDetailWidget = observer(({ testID = 'LobbyDetailWidget' }: { testID?: string }) => {
  const { directMessageStore, lobbyStore } = useStores()
  const { lobbyWidgetExpanded, expandLobbyWidget } = lobbyStore
  const { width } = usePageColumn()
  const { drag, slid } = useSlide()
  const unreadCount = directMessageStore.getContext(lobbyStore.dmContextId)?.unreadCount ?? 0

  useFocusEffect(
    useCallback(() => {
      void lobbyStore.getCurrentLobby()
      void directMessageStore.getContext(lobbyStore.dmContextId)?.getUnreadMessagesData()
    }, [directMessageStore, lobbyStore]),
  )

  return (
    <View role="region" aria-label={translate('common.lobby')} style={styles.holder} pointerEvents="box-none">
      <GestureDetector gesture={drag}>
        <Animated.View style={[styles.card, { width: width - 2 * LOBBY_DETAIL_WIDGET_MARGIN }, slid]}>
          {lobbyWidgetExpanded ? (
            <OpenCard unreadCount={unreadCount} testID={testID} />
          ) : (
            <View style={styles.strip}>
              <BadgedView count={unreadCount}>
                <IconButton
                  icon="rightCarrot"
                  size={15}
                  color="grey"
                  hitSlop={40}
                  onPress={expandLobbyWidget}
                  accessibilityLabel={translate('common.showMore')}
                  testID={`${testID}.ExpandIcon`}
                />
              </BadgedView>
            </View>
          )}
        </Animated.View>
      </GestureDetector>
    </View>
  )
})
