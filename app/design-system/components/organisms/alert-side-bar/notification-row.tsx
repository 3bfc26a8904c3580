import { getTimeFromNowText } from 'app/dates/dates'
import { txKey } from 'app/i18n/translate'
import type { Notification } from 'app/models/notifications-store/notification'
import { useStores } from 'app/models/root-store/root-store-context'
import { useMoreAction } from 'app/platform/accessibility/more-action'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { AttributedText } from '../../atoms/attributed-text'
import { parseAttributedString } from '../../atoms/attributed-text/parse-attributed-string'
import { Avatar } from '../../atoms/avatar'
import { Icon, type IconKey } from '../../atoms/icon'
import { Image } from '../../atoms/image'
import { PressableOpacity } from '../../atoms/pressable-opacity'
import { Text } from '../../atoms/text'
import { UnreadDot } from '../../atoms/unread-dot'
import { PICTURE, styles } from './notification-row.styles'

/** For notifications without a picture of their own. */
const NotificationIcons = {
  CONTROLLER: 'controller',
  ATTENTION: 'exclamation',
  STAR: 'ribbon',
} as const satisfies Record<string, IconKey>

export interface NotificationRowProps {
  notification: Notification
  icon?: keyof typeof NotificationIcons
  mediaImgUrl?: string | null
  bottomComponent?: ReactNode
  /** Without it the row isn't pressable. */
  onPress?: () => void
}

export const NotificationRow = observer(function NotificationRow({
  notification,
  icon,
  mediaImgUrl,
  bottomComponent,
  onPress,
}: NotificationRowProps) {
  const { notificationsStore } = useStores()
  const moreAction = useMoreAction()
  const { id, category, pinned_until, sort_updated_at, title_text, viewed } = notification

  const press = () => {
    void notificationsStore.makeNotificationsViewed(id, { source: 'alert-screen' })
    notificationsStore.trackNotificationInteraction(id, { source: 'alert-screen' })
    onPress?.()
  }
  const content = (
    <>
      <View style={styles.header}>
        {category ? (
          <Text
            tx={txKey(`alertScreen.${category}`)}
            txOptions={{ defaultText: category }}
            fontPreset="SMALL_BOOK"
            color="grey"
            numberOfLines={1}
            style={styles.category}
          />
        ) : null}
        {category === 'Request' || pinned_until ? <Icon icon="pin" size={14} color="grey" /> : null}
        <Text
          text={getTimeFromNowText(sort_updated_at ?? Date.now())}
          fontPreset="TINY_BOOK"
          color="grey"
          style={styles.time}
        />
      </View>
      <View style={styles.main}>
        <View style={styles.dotColumn}>{viewed ? null : <UnreadDot />}</View>
        <View style={styles.picture}>
          <Picture url={notification.icon_img_url} icon={icon} person={personIn(notification)} />
        </View>
        <AttributedText
          numberOfLines={3}
          sections={parseAttributedString({
            str: title_text,
            defaultTextProps: { fontPreset: 'SUBBODY_BOOK' },
            boldedTextProps: { fontPreset: 'SUBBODY_BOLD' },
          })}
          style={styles.title}
        />
      </View>
      {mediaImgUrl ? <Image source={mediaImgUrl} style={styles.media} /> : null}
    </>
  )

  return (
    <View style={styles.row}>
      <View style={styles.line} />
      {onPress ? (
        <PressableOpacity activeOpacity={1} onPress={press}>
          {content}
        </PressableOpacity>
      ) : (
        <View {...moreAction}>{content}</View>
      )}
      {bottomComponent ? <View style={styles.bottom}>{bottomComponent}</View> : null}
    </View>
  )
})

/** The sender's name: the first bold part of the title. */
const personIn = ({ payload, title_text }: Notification) =>
  payload.from_user_id ? /<b>(.*?)<\/b>/.exec(title_text)?.[1] : undefined

interface PictureProps {
  url: string | null
  icon?: keyof typeof NotificationIcons
  person?: string
}

function Picture({ url, icon, person }: PictureProps) {
  if (!url) {
    if (icon) return <Icon icon={NotificationIcons[icon]} size={20} color="lightBlue" />
    return person ? <Avatar altString={person} size={PICTURE} useModerateScale={false} /> : null
  }
  const isSquare = url.includes('notifications/')
  return (
    <>
      {url.includes('tolva-profile-pictures') ? (
        <View style={styles.profile}>
          <Icon icon="profile" size={14} color="white" />
        </View>
      ) : null}
      <Image source={url} resizeMode="cover" style={[styles.image, !isSquare && styles.round]} />
    </>
  )
}
