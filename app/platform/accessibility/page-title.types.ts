import type { Ref } from 'react'
import type { Role, View } from 'react-native'

/** Props for a page's title: `box` for the view around it, `text` for a title that is plain text. */
export interface PageTitle {
  box: { ref?: Ref<View>; role?: Role; 'aria-level'?: number; tabIndex?: -1 }
  text: { accessibilityRole?: 'header' }
}
