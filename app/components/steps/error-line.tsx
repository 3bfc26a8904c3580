import { Announcement } from 'app/design-system/components/atoms/announcement'
import { IsOnScreen } from 'app/design-system/components/atoms/pager'
import { moderateScale } from 'app/theme/scale'
import { use } from 'react'
import { Text } from '../legacy/text'

/** The step's error. It keeps its space, so that nothing moves when it appears. */
export const ErrorLine = ({ id, text }: { id?: string; text?: string | null }) => (
  <Announcement role="alert" id={id}>
    <Text
      preset="error"
      text={(use(IsOnScreen) && text) || ''}
      align="center"
      style={{ minHeight: moderateScale(15), marginTop: moderateScale(12) }}
    />
  </Announcement>
)
