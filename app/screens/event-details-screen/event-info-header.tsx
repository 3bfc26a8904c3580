import { useFocusEffect } from '@react-navigation/native'
import { EventStatusChip } from 'app/components/event-cards/event-status-chip'
import { EngagementStats } from 'app/components/media/engagement-stats'
import { formatEventTime } from 'app/dates/event-times'
import { CommunityAvatar } from 'app/design-system/components/atoms/avatar'
import { Icon, type IconKey } from 'app/design-system/components/atoms/icon'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { ReadMoreText } from 'app/design-system/components/atoms/read-more-text'
import { Text } from 'app/design-system/components/atoms/text'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { SpacerRow } from 'app/design-system/components/molecules/rows'
import { VerifiedText } from 'app/design-system/components/molecules/verified-text'
import { goGameVerificationScreen, goToCommunityScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import type { Event } from 'app/models/event-store/event'
import { observer } from 'mobx-react-lite'
import { type PropsWithChildren, useCallback } from 'react'
import { View } from 'react-native'
import { styles } from './event-info-header.styles'
import { TeamBanners } from './team-banners'

export const EventInfoHeader = observer(function EventInfoHeader({ event }: { event: Event }) {
  useFocusEffect(useCallback(() => void event.fetchCurrentTeam(), [event]))
  const { name, game_id, gameName, engagementData, details } = event
  return (
    <View>
      <TeamBanners event={event} />
      <View style={styles.main}>
        <View style={styles.status}>
          <EventStatusChip event={event} size="large" />
          <JoinStatus event={event} />
        </View>
        <Text text={name} fontFamily="medium" fontSize="heading" accessibilityRole="header" />
        {game_id ? (
          <View style={styles.row}>
            <Text tx="eventDetails.gameLabel" fontFamily="book" fontSize="subBody" />
            <TextButton
              text={gameName}
              fontSize="subBody"
              hitSlop={15}
              style={styles.game}
              onPress={() => goGameVerificationScreen(null, { backTitle: translate('common.event') })}
            />
          </View>
        ) : null}
        {engagementData ? <EngagementStats engagementData={engagementData} /> : null}
        {details ? (
          <View style={styles.details}>
            <Text tx="eventDetails.details" fontFamily="medium" fontSize="body" />
            <ReadMoreText text={details} fontPreset="SMALL_BOOK" collapsedHeight={80} supportTextWithEntities />
          </View>
        ) : null}
        <Times event={event} />
        <Fact icon="locationDrop">
          <Text text={event.location || translate('common.online')} fontFamily="book" fontSize="small" color="grey" />
        </Fact>
        <Host event={event} />
      </View>
      <SpacerRow />
    </View>
  )
})

const JoinStatus = observer(({ event: { pendingFullTeam, eventJoinClosed, hasUserJoined } }: { event: Event }) => {
  if (pendingFullTeam && eventJoinClosed) return null
  const look = pendingFullTeam
    ? ({ tx: 'eventDetails.teamPending', color: 'cautionYellow' } as const)
    : hasUserJoined
      ? ({ tx: 'eventDetails.joined', color: 'onlineGreen' } as const)
      : ({ tx: 'eventDetails.notJoined', color: 'grey' } as const)
  return <Text {...look} fontFamily="medium" fontSize="small" />
})

const Fact = ({ icon, children }: PropsWithChildren<{ icon: IconKey }>) => (
  <View style={styles.fact}>
    <Icon icon={icon} size={15} color="grey" />
    <View style={styles.factTexts}>{children}</View>
  </View>
)

const formatTime = (time: Date | null) => formatEventTime(time, 'details') || translate('common.na')

const Times = observer(({ event: { hasEnded, start_timestamp, end_timestamp } }: { event: Event }) => {
  const look = { fontFamily: 'book', fontSize: 'small', color: hasEnded ? 'grey' : 'black' } as const
  return (
    <Fact icon="calendar">
      {hasEnded ? <Text tx="eventDetails.eventHasEnded" {...look} /> : null}
      <Text tx="eventDetails.startTime" txOptions={{ time: formatTime(start_timestamp) }} {...look} />
      <Text tx="eventDetails.endTime" txOptions={{ time: formatTime(end_timestamp) }} {...look} />
    </Fact>
  )
})

const Host = observer(({ event: { community_id, hostName, hostImgUrl, hostVerified } }: { event: Event }) => (
  <PressableOpacity
    disabled={!community_id}
    onPress={() => goToCommunityScreen(null, { communityId: community_id ?? '' })}
    style={styles.host}
  >
    <CommunityAvatar size={42} communityName={hostName} source={hostImgUrl} />
    <View style={styles.hostTexts}>
      <Text tx="eventDetails.hostedBy" fontFamily="book" fontSize="small" color="grey" />
      <VerifiedText
        text={hostName}
        verified={hostVerified}
        fontPreset="SUBBODY_BOOK"
        numberOfLines={2}
        containerStyle={styles.hostName}
      />
    </View>
  </PressableOpacity>
))
