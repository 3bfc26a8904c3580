import type { Device } from '../device'
import { closePage, pagesOf } from '../touch/swipe-back'
import { under, type View } from '../views/view'

/** The phone's own way back: Android's button, and a swipe from an iPhone's edge, which the innermost stack answers. */
export function goBack({ platform, screen, emit }: Pick<Device, 'platform' | 'screen' | 'emit'>) {
  if (platform === 'android') return emit('hardwareBackPress', null)
  const stacks = screen
    .views()
    .flatMap(under)
    .filter(({ name }) => name === 'RNSScreenStack')
  const isTop = (stack: View) => stacks.every((other) => !pagesOf(other).slice(0, -1).flatMap(under).includes(stack))
  const page = stacks
    .filter((stack) => isTop(stack) && pagesOf(stack).length > 1)
    .map((stack) => pagesOf(stack).at(-1) as View)
    .findLast(({ props }) => props.gestureEnabled !== false)
  if (page) closePage(screen, page)
}
