import { Box } from 'app/platform/views/box'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { sharedStyle } from 'app/theme/shared-style'
import { altLetter } from 'app/utils/alt-letter'
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Icon, type IconKey } from '../icon'
import { type ImageSource, Photo } from '../image'
import { Text } from '../text'
import { type OnlineStatus, PresenceDot } from './presence-dot'

export type AvatarProps = {
  source?: ImageSource | null
  /** Diameter. */
  size?: number
  useModerateScale?: boolean
  avatarStyle?: StyleProp<ImageStyle>
  containerStyle?: StyleProp<ViewStyle>
  /** The name whose initials are shown if there is no picture. */
  altString?: string | null
  /** Fallback for `altString`. */
  altIcon?: IconKey
  borderWidth?: number
  borderColor?: string
  onlineStatus?: OnlineStatus
  onlineIndicatorSize?: number
  /** Colour of the surface behind the avatar. */
  backgroundColor?: string
}

export function Avatar({
  source,
  size = 30,
  useModerateScale = true,
  avatarStyle,
  containerStyle,
  altString,
  altIcon = 'profile',
  borderColor,
  borderWidth = borderColor ? 1 : undefined,
  onlineStatus,
  onlineIndicatorSize = 15,
  backgroundColor = palette.white,
}: AvatarProps) {
  const diameter = useModerateScale ? moderateScale(size) : size
  const box = sharedStyle({ width: diameter, height: diameter })
  const half = diameter * 0.5
  const round = sharedStyle({ borderRadius: half })
  const initials = altLetter(altString, 2)

  const circle = (
    // Silent for screen readers: the name is in the text beside it, or in the parent's label.
    <Box aria-hidden style={[styles.circle, box, sharedStyle({ borderRadius: half, borderWidth, borderColor })]}>
      {altString ? (
        <Text
          text={initials}
          fontFamily="medium"
          color="white"
          numberOfLines={1}
          allowFontScaling={false}
          style={[styles.initials, sharedStyle({ fontSize: isWide(initials) ? 0.8 * half : half, lineHeight: half })]}
        />
      ) : (
        <Icon icon={altIcon} color="white" size={half} moderateScale={false} />
      )}
      {source && isFromOutside(source) ? (
        <Photo source={source} optimizationParams={{ width: diameter }} style={[styles.picture, round, avatarStyle]} />
      ) : null}
    </Box>
  )
  if (!onlineStatus && !containerStyle) return circle
  return (
    <Box style={[styles.frame, box, containerStyle]}>
      {circle}
      {onlineStatus ? (
        <PresenceDot
          status={onlineStatus}
          size={onlineIndicatorSize}
          backgroundColor={backgroundColor}
          avatarSize={diameter}
        />
      ) : null}
    </Box>
  )
}

/** "MM", and any two letters with a W, don't fit into the circle at full size. */
const isWide = (initials: string) => initials.length > 1 && /W|MM/.test(initials)

/** Placeholder pictures bundled with the app have no URL scheme: show the initials instead. */
const isFromOutside = (source: AvatarProps['source']) =>
  /^\w+:/.test(String((typeof source === 'object' ? source?.uri : source) ?? ''))

const styles = StyleSheet.create({
  frame: { position: 'relative' },
  // Without `overflow: 'hidden'`: clipping so many elements slows down lists in browsers.
  circle: { position: 'relative', backgroundColor: palette.grey, alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  initials: { position: 'absolute' },
})
