import type { Ref } from 'react'
import type { Role, View } from 'react-native'

/** For the box around a page's title, whatever draws it, and for a title that is a plain text. */
export interface PageTitle {
  box: { ref?: Ref<View>; role?: Role; 'aria-level'?: number; tabIndex?: -1 }
  text: { accessibilityRole?: 'header' }
}
