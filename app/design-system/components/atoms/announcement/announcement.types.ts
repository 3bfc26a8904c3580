import type { ViewProps } from 'react-native'

export interface AnnouncementProps extends Pick<ViewProps, 'id' | 'style' | 'children' | 'testID'> {
  /** An "alert" interrupts what is being read. */
  role?: 'status' | 'alert'
  /** For what scrolls by: silent about what it is drawn with at first. */
  onlyChanges?: boolean
}
