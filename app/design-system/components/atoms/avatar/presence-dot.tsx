import { translate } from 'app/i18n/translate'
import { ownColors } from 'app/platform/accessibility/own-colors'
import { Box } from 'app/platform/views/box'
import { circle } from 'app/theme/circle'
import { palette } from 'app/theme/design-system'
import { sharedStyle } from 'app/theme/shared-style'
import { View } from 'react-native'

export type OnlineStatus = 'online' | 'away'

/** Absent when presence is unknown. */
export const onlineStatusOf = (isOnline?: boolean | null): OnlineStatus | undefined =>
  isOnline == null ? undefined : isOnline ? 'online' : 'away'

type PresenceDotProps = {
  status: OnlineStatus
  size: number
  /** Colour of the surface behind the avatar. */
  backgroundColor: string
  avatarSize: number
}

/** The presence dot at the top right: green when online, else a grey ring. */
export function PresenceDot({ status, size, backgroundColor, avatarSize }: PresenceDotProps) {
  const radius = avatarSize / 2
  const offset = radius - (0.7 * radius + size / 2)
  const isOnline = status === 'online'
  const isOnBlue = backgroundColor.toUpperCase() === palette.tolvaBlue
  const colors = isOnline
    ? [isOnBlue ? palette.white : backgroundColor, palette.onlineGreen, palette.onlineGreen]
    : [backgroundColor, palette.lightGrey, backgroundColor]

  return (
    <View
      role="img"
      accessibilityLabel={translate(`common.${status}`)}
      style={sharedStyle({ ...ownColors, position: 'absolute', top: offset, right: offset })}
    >
      <Circles size={size} colors={colors} />
    </View>
  )
}

/** Concentric circles, each two points smaller all round. */
const Circles = ({ size, colors: [color, ...inner] }: { size: number; colors: string[] }) => (
  <Box
    style={sharedStyle({
      ...circle(size),
      backgroundColor: color,
      alignItems: 'center',
      justifyContent: 'center',
    })}
  >
    {inner.length > 0 ? <Circles size={size - 4} colors={inner} /> : null}
  </Box>
)
