import { translate } from 'app/i18n/translate'
import { palette } from 'app/theme/design-system'
import { FONT_FAMILIES } from 'app/theme/typography'
import type { MouseEvent } from 'react'
import { isKeyboardUsed } from './focus-ring.web'
import type { MoreButtonProps } from './more-button.types'

const MARK = 'more-button'

/** One style rule for all buttons, since every row of a long list has one. */
const look = document.head.appendChild(document.createElement('style'))
look.textContent = `.${MARK} {
  position: absolute; z-index: 2; top: 4px; right: 8px; padding: 6px 12px; border: 0; border-radius: 12px;
  background-color: ${palette.tolvaBlue}; color: ${palette.white};
  font: 0.875rem/1.125rem ${FONT_FAMILIES.medium}, sans-serif;
  opacity: 0; pointer-events: none;
}
.${MARK}:focus { opacity: 1 }`

/** The menu key and Shift+F10 press the button from anywhere in its box. Mouse and touch keep the browser's menu. */
document.addEventListener('contextmenu', (event) => {
  if (event.defaultPrevented || !isKeyboardUsed()) return
  const box = (event.target as Element).closest(`:has(> .${MARK})`)
  if (!box) return
  event.preventDefault()
  box.querySelector<HTMLElement>(`:scope > .${MARK}`)?.click()
})

/** Gives keyboard users the actions of a swipe or long press. Only visible in focus; its parent must be positioned. */
export function MoreButton({ of, describedBy, isExpanded, onPress, ref }: MoreButtonProps) {
  const press = (event: MouseEvent) => {
    event.stopPropagation()
    onPress()
  }
  return (
    <button
      ref={ref as never}
      type="button"
      className={MARK}
      aria-description={of}
      aria-describedby={describedBy}
      aria-expanded={isExpanded}
      aria-live="off" // else it is read with each new message
      onClick={press}
    >
      {translate('common.more')}
    </button>
  )
}
