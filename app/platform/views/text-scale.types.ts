import type { TextProps } from 'react-native'

export type TextSizeLimits = Pick<TextProps, 'allowFontScaling' | 'maxFontSizeMultiplier' | 'adjustsFontSizeToFit'>
