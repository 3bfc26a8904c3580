import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { Text } from '../../atoms/text'
import {
  basicColonSeparatedCountdownTextFunction,
  CountdownText,
  rewardExpiresAtCountdownTextFunction,
  rewardExpiresAtCountdownTextFunctionAbbreviated,
  updatedAtCountdownTextFunction,
} from '../countdown-text'
import { CountdownTimer } from './countdown-timer'

const MINUTE = 60_000
const start = Date.now()

const Expiring = () => {
  const [times, setTimes] = useState(0)
  return (
    <>
      <CountdownTimer
        timestamp={start + 10_000}
        titleTx="eventResults.eventBeginsIn"
        onTimeExpired={() => setTimes(times + 1)}
      />
      <Text text={`Told ${times} times`} fontPreset="TINY_BOOK" />
    </>
  )
}

export default () => (
  <>
    <Sample name="Running; expiring; without seconds">
      <CountdownTimer timestamp={start + 26 * 60 * MINUTE + 3 * MINUTE + 4000} />
      <Expiring />
      <CountdownTimer timestamp={start + 90 * MINUTE} unitsToShow={['HOURS', 'MINUTES']} timeFontPreset="BODY_BOLD" />
    </Sample>
    <Sample name="As one line of text">
      <CountdownText
        timestamp={start + 3 * 24 * 60 * MINUTE + 2000}
        countdownToTextFunction={rewardExpiresAtCountdownTextFunction}
      />
      <CountdownText
        timestamp={start + 61 * MINUTE}
        countdownToTextFunction={rewardExpiresAtCountdownTextFunctionAbbreviated}
      />
      <CountdownText
        timestamp={start + 30 * 60 * MINUTE}
        countdownOptions={{ maxUnit: 'HOURS', onlyLargestUnit: false }}
        countdownToTextFunction={basicColonSeparatedCountdownTextFunction}
      />
      {[55_000, 5 * MINUTE].map((ago) => (
        <CountdownText
          key={ago}
          timestamp={start - ago}
          countdownOptions={{ stopAtZero: false }}
          countdownToTextFunction={updatedAtCountdownTextFunction}
          color="grey"
        />
      ))}
      <CountdownText
        countdownToTextFunction={updatedAtCountdownTextFunction}
        defaultComponent={<Text tx="eventResults.notUpdated" color="grey" />}
      />
    </Sample>
  </>
)
