import { Image, type ImageSource, useImageSize } from 'app/design-system/components/atoms/image'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { translate } from 'app/i18n/translate'
import { PICTURE_WIDTH } from 'app/platform/constants'
import { themePalette } from 'app/theme'
import { type ReactNode, useState } from 'react'
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native'
import { BubbleText, type BubbleTextProps } from '../bubble-text'
import { Icon } from '../legacy/icon'
import { Text } from '../legacy/text'
import { CLOSE_BUTTON_TOP, styles } from './scroll-content-container.styles'

interface ScrollContentContainerProps {
  contentImageURI?: ImageSource | null
  /** URL of the same picture, to read its aspect ratio. */
  contentImageString?: string
  contentTitle?: string
  contentSubheader?: string
  bubble: Pick<BubbleTextProps, 'bubbleText' | 'bubbleColor' | 'bubbleTextColor' | 'bubbleBorderColor'>
  onClosePress?: () => void
  children?: ReactNode
}

/** A page that scrolls over a picture. The close button stays on top and is readable on both. */
export function ScrollContentContainer({
  contentImageURI,
  contentImageString,
  contentTitle,
  contentSubheader,
  bubble,
  onClosePress,
  children,
}: ScrollContentContainerProps) {
  const { aspectRatio = 1 } = useImageSize(contentImageString)
  const [heroHeight, setHeroHeight] = useState(0)
  const [iconHeight, setIconHeight] = useState(0)
  const [isOverContent, setIsOverContent] = useState(false)
  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setIsOverContent(nativeEvent.contentOffset.y > heroHeight - CLOSE_BUTTON_TOP - iconHeight)

  return (
    <View style={styles.page}>
      <PressableOpacity onPress={onClosePress} accessibilityLabel={translate('common.close')} style={styles.close}>
        <Icon
          icon="xButton"
          color={isOverContent || !contentImageURI ? CONTENT_CLOSE_TINT : IMAGE_CLOSE_TINT}
          onLayout={({ nativeEvent }) => setIconHeight(nativeEvent.layout.height)}
        />
      </PressableOpacity>
      <ScrollView onScroll={followScroll} scrollEventThrottle={10}>
        <View style={styles.hero} onLayout={({ nativeEvent }) => setHeroHeight(nativeEvent.layout.height)}>
          <Image
            source={contentImageURI}
            optimizationParams={{ width: PICTURE_WIDTH }}
            style={[styles.hero, { aspectRatio }]}
          />
          {bubble.bubbleText ? <BubbleText {...bubble} style={styles.bubble} /> : null}
        </View>
        <View style={styles.content}>
          <Text text={contentSubheader} style={styles.subheader} />
          <Text preset="header" text={contentTitle} style={styles.title} />
          {children}
        </View>
      </ScrollView>
    </View>
  )
}

const IMAGE_CLOSE_TINT = themePalette.white
const CONTENT_CLOSE_TINT = themePalette.black
