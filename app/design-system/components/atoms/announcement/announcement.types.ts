import type { ViewProps } from 'react-native'

export interface AnnouncementProps extends Pick<ViewProps, 'id' | 'style' | 'children' | 'testID'> {
  /** In browsers, an "alert" interrupts what is being read. */
  role?: 'status' | 'alert'
  /** Doesn't announce the initial content, for example in list rows. */
  onlyChanges?: boolean
}
