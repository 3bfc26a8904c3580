import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { sharedStyle } from 'app/theme/shared-style'
import { StyleSheet, type ViewStyle } from 'react-native'

const round = { height: 46, radius: 23, loader: 30 }
const cta = { height: 30, radius: 7, loader: 18 }

const presets = {
  round_large: { ...round, width: 320 },
  round_medium: { ...round, width: 265 },
  round_small: { ...round, width: 190 },
  round_xsmall: { width: 66, height: 24, radius: 12, loader: 14 },
  cta_large: { ...cta, width: 200 },
  cta_medium: { ...cta, width: 225, loader: 20 },
  cta_small: { ...cta, width: 90 },
}

type Look = { fill: string; border?: string; label: string }

const themes = {
  primary: { fill: palette.lightBlue, label: palette.white },
  primary_grey: { fill: palette.lightGrey, label: palette.white },
  primary_passive_grey: { fill: palette.passiveGrey, label: palette.darkGrey },
  primary_light_blue: { fill: palette.lightBlue, label: palette.white },
  primary_cherry_red: { fill: palette.cherryRed, border: palette.cherryRed, label: palette.white },
  primary_tolva_blue: { fill: palette.tolvaBlue, label: palette.white },
  primary_black: { fill: palette.black, label: palette.white },
  primary_online_green: { fill: palette.onlineGreen, label: palette.white },
  secondary: { fill: palette.white, border: palette.lightBlue, label: palette.black },
  secondary_blue: { fill: palette.white, border: palette.lightBlue, label: palette.lightBlue },
  secondary_light_blue: { fill: palette.white, border: palette.lightBlue, label: palette.lightBlue },
  secondary_grey: { fill: palette.white, border: palette.grey, label: palette.grey },
  secondary_alert_red: { fill: palette.white, border: palette.alertRed, label: palette.alertRed },
  secondary_black: { fill: palette.white, border: palette.black, label: palette.black },
} satisfies Record<string, Look>

export type ButtonPreset = keyof typeof presets
export type ButtonTheme = keyof typeof themes

/** The spinner's colour if the label has none. */
export const defaultLoaderColor = palette.grey

export const getButtonStyle = (
  preset: ButtonPreset,
  theme: ButtonTheme,
  disabled = false,
  dimWhenDisabled = true,
): ViewStyle => {
  const { width, height, radius } = presets[preset] ?? {}
  const { fill, border }: Look = themes[theme]
  return sharedStyle({
    minWidth: moderateScale(width),
    maxWidth: '100%',
    minHeight: moderateScale(height),
    borderRadius: radius,
    backgroundColor: fill,
    ...(border && { borderWidth: 1, borderColor: border }),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    ...(disabled && dimWhenDisabled && { opacity: 0.3 }),
  })
}

export const getTextStyle = (_preset: ButtonPreset, theme: ButtonTheme) => ({ color: themes[theme].label })

const clear = [palette.transparent, palette.transparent] as const

export type Gradient = readonly [string, string, ...string[]]

export const getBackgroundGradient = (theme: ButtonTheme, backgroundGradient?: Gradient): Gradient =>
  backgroundGradient ?? (theme === 'primary' ? palette.primaryGradient : clear)

export const getLoaderSize = (preset: ButtonPreset) => presets[preset]?.loader ?? 20

export const styles = StyleSheet.create({
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(6),
    maxWidth: '100%',
    paddingHorizontal: moderateScale(15),
  },
  hidden: { opacity: 0 },
  label: { flexShrink: 1 },
  loader: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
