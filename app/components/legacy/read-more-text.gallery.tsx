import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { Button } from './button'
import { ReadMoreText } from './read-more-text'

const LONG = 'We play every evening and everybody is welcome. Read the rules before you join us, and say hello. '

export default () => {
  const [times, setTimes] = useState(4)
  return (
    <>
      <Sample name="Short; long; cut after one line">
        <ReadMoreText text="We play every evening." />
        <ReadMoreText text={LONG.repeat(3)} />
        <ReadMoreText text={LONG} numberOfLines={1} textStyle={{ fontSize: 12 }} />
      </Sample>
      <Sample name="Changes its text">
        <ReadMoreText text={LONG.repeat(times)} />
        <Button preset="transparent" text="Shorter" onPress={() => setTimes(Math.max(times - 1, 1))} />
      </Sample>
    </>
  )
}
