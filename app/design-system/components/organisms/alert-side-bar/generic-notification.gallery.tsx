import { type Notification, NotificationModel } from 'app/models/notifications-store/notification'
import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { View } from 'react-native'
import { GenericNotification } from './generic-notification'

const HOUR = 3_600_000

const create = (notification_type: string, title_text: string, more: Partial<Notification> = {}) =>
  NotificationModel.create({
    id: title_text,
    user_id: 'ana',
    notification_type,
    title_text,
    viewed: 1,
    archived: 0,
    category: 'Social',
    sort_updated_at: Date.now() - 30 * HOUR,
    ...(more as object),
  })

const draw = (notification: Notification) => <GenericNotification key={notification.id} notification={notification} />

const long =
  'and <b>TheLastWaffle99</b>, <b>salt-n-pixels</b> and 41 others applauded your comment about the long night. '

export default () => (
  <>
    <Sample name="Unread, long, with built-in icons">
      <View>
        {[
          create('new_follower', '<b>nightowl</b> follows you now', { viewed: 0, icon_img_url: PICTURE }),
          create('add_applause_comment', `<b>redfox</b> ${long.repeat(2)}`, { icon_img_url: PICTURE }),
          create('event_started', '<b>The long night</b> has started', { category: 'Event' }),
          create('lobby_kick', '<b>redfox</b> removed you from the lobby'),
          create('user_earned_badge', 'You have earned a badge', { category: 'System' }),
        ].map(draw)}
      </View>
    </Sample>
    <Sample name="Requests: open, accepted, deleted">
      <View>
        {[
          create('friend_request', '<b>nightowl</b> wants to be your friend', { category: 'Request', viewed: 0 }),
          create('event_team_invite', '<b>redfox</b> invited you to a team', { category: 'Request' }),
          create('group_invite', '<b>lena</b> invited you to <b>Owls</b>', { category: 'Request', accepted: true }),
          create('lobby_request', '<b>kai</b> invited you to a lobby', { category: 'Request', deleted: true }),
        ].map(draw)}
      </View>
    </Sample>
  </>
)
