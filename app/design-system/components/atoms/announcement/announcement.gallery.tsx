import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { Button } from '../button'
import { Text } from '../text'
import { Announcement } from './announcement'

export default () => {
  const [count, setCount] = useState(0)
  return (
    <>
      <Sample name="Read aloud when it appears, and whenever it changes">
        <Button text="Find players" onPress={() => setCount(count + 1)} />
        {count ? (
          <Announcement>
            <Text text={`${count} found`} />
          </Announcement>
        ) : null}
      </Sample>
      <Sample name="At once: an alert">
        {count > 2 ? (
          <Announcement role="alert">
            <Text text="Your group is complete" />
          </Announcement>
        ) : null}
      </Sample>
    </>
  )
}
