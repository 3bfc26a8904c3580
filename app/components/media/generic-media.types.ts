import type { UserMedia } from 'app/models/records/user-media'
import type { ColorKey } from 'app/theme/design-system'
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { ItemHeaderProps } from './item-header'

/** Props of every post body: a picture, video or card. */
export interface MediaBodyProps {
  item: UserMedia
  onDoublePress: () => void
  onLongPress?: () => void
  /** Called when the body is pressed. */
  markViewed?: () => void
  disableTouches: boolean
  disableApplause: boolean
  disableComments: boolean
  /** Rounded corners. */
  mediaBorderRadius: boolean
  headerBackgroundColor: ColorKey
}

type HeaderLook = Pick<
  ItemHeaderProps,
  | 'onPressPoster'
  | 'showItemHeaderButton'
  | 'showTimestamp'
  | 'posterTextColor'
  | 'timestampTextColor'
  | 'headerButtonColor'
  | 'verifiedIconColor'
  | 'headerStyle'
>

export interface GenericMediaProps extends HeaderLook, Partial<Omit<MediaBodyProps, 'item' | 'onDoublePress'>> {
  item: UserMedia
  /** The header's ellipsis button. */
  handleItemHeaderButtonPress?: (item: UserMedia) => void
  doublePressToApplaud?: boolean
  containerStyle?: StyleProp<ViewStyle>
  showApplause?: boolean
  showComments?: boolean
  showEngagementBar?: boolean
  showHeader?: boolean
  showText?: boolean
  textContainerStyle?: StyleProp<ViewStyle>
  mediaTextColor?: ColorKey
  mediaTextEntityColor?: ColorKey
  /** Behind the text. */
  backgroundColor?: ColorKey
  /** Below everything else. */
  footerComponent?: ReactNode
}
