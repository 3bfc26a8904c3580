import { useStableCallback } from 'app/utils/use-stable-callback'
import { Fragment, useEffect } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text, type TextProps } from '../../atoms/text'
import { type CountdownTarget, type CountdownUnit, CountdownUnits, type CountdownValues } from './countdown-values'
import { useCountdown } from './use-countdown'

interface CountdownTimerProps {
  timestamp?: CountdownTarget | null
  titleText?: string
  titleTx?: TextProps['tx']
  titleTxOptions?: TextProps['txOptions']
  titleFontPreset?: TextProps['fontPreset']
  titleColor?: TextProps['color']
  timeFontPreset?: TextProps['fontPreset']
  timeColor?: TextProps['color']
  separatorString?: string
  separatorFontPreset?: TextProps['fontPreset']
  separatorColor?: TextProps['color']
  unitsToShow?: readonly CountdownUnit[]
  containerStyle?: StyleProp<ViewStyle>
  onTimeExpired?: () => void
}

const inUnit: Record<CountdownUnit, (values: CountdownValues) => string> = {
  DAYS: ({ days }) => `${days}d`,
  HOURS: ({ hours }) => `${String(hours).padStart(2, '0')}h`,
  MINUTES: ({ minutes }) => `${String(minutes).padStart(2, '0')}m`,
  SECONDS: ({ seconds }) => `${String(seconds).padStart(2, '0')}s`,
}

/** "1d • 02h • 03m • 04s" */
export function CountdownTimer({
  timestamp,
  titleText,
  titleTx,
  titleTxOptions,
  titleFontPreset = 'SUBBODY_BOOK',
  titleColor = 'black',
  timeFontPreset = 'SMALL_MEDIUM',
  timeColor = 'tolvaBlue',
  separatorString = ' • ',
  separatorFontPreset = 'TINY_BOOK',
  separatorColor = 'black',
  unitsToShow = CountdownUnits,
  containerStyle,
  onTimeExpired,
}: CountdownTimerProps) {
  const values = useCountdown(timestamp, { onlyLargestUnit: false })
  const tellExpired = useStableCallback(() => onTimeExpired?.())
  useEffect(() => {
    if (values.isPast) tellExpired()
  }, [values.isPast])

  return (
    <View style={containerStyle}>
      {titleText || titleTx ? (
        <Text
          text={titleText}
          tx={titleTx}
          txOptions={titleTxOptions}
          fontPreset={titleFontPreset}
          color={titleColor}
        />
      ) : null}
      <View style={styles.line}>
        {CountdownUnits.filter((unit) => unitsToShow.includes(unit)).map((unit, index) => (
          <Fragment key={unit}>
            {index > 0 ? <Text text={separatorString} fontPreset={separatorFontPreset} color={separatorColor} /> : null}
            <Text text={inUnit[unit](values)} fontPreset={timeFontPreset} color={timeColor} />
          </Fragment>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center' } })
