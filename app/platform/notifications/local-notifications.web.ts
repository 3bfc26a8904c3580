import { translate } from 'app/i18n/translate'
import { FONT_FAMILIES } from 'app/theme/typography'
import { returnFocus } from '../accessibility/return-focus.web'
import type { LocalNotifications } from './local-notifications.types'

const { book, medium } = FONT_FAMILIES
/**
 * Placed below the header, whose buttons must stay within reach. An animation times how long the notice stays: a timer
 * would already run while a busy page has yet to render it.
 */
const style = `
.tolva-notice { position: fixed; z-index: 1000; top: 64px; left: 50%; width: min(370px, 100% - 20px);
  transform: translateX(-50%); display: flex; border-radius: 16px; background: #fff; box-shadow: 0 6px 24px #0004;
  animation: tolva-notice 0.25s ease-out, tolva-notice-stays 6s }
.tolva-notice button { border: 0; background: none; color: #101010; font: 0.875rem/1.125rem '${book}', sans-serif;
  cursor: pointer }
.tolva-notice button:first-child { flex: 1; min-width: 0; padding: 14px 0 14px 16px; text-align: left;
  overflow-wrap: anywhere }
.tolva-notice button:last-child { width: 48px; font-size: 22px; color: #6b6b6b }
.tolva-notice strong { display: block; font: 0.9375rem/1.25rem '${medium}', sans-serif }
.tolva-notice span { display: -webkit-box; -webkit-box-orient: vertical; -webkit-line-clamp: 4; overflow: hidden }
@keyframes tolva-notice { from { opacity: 0; translate: 0 -24px } }
@keyframes tolva-notice-stays {}
`

let press: Parameters<LocalNotifications['onLocalNotificationPress']>[0] = () => {}

function createPlace() {
  const look = document.createElement('style')
  look.textContent = style
  const place = document.createElement('div')
  place.role = 'status'
  document.body.append(look, place)
  place.addEventListener('focusin', ({ relatedTarget }) => {
    if (!place?.contains(relatedTarget as Node | null)) left = relatedTarget
  })
  return place
}
let place: HTMLElement | undefined

/** What had the focus before the notice. */
let left: EventTarget | null = null

function close(card: HTMLElement) {
  const hadFocus = card.contains(document.activeElement)
  card.remove()
  if (hadFocus) returnFocus(left ?? document.body, document.body)
}

function createButton(onclick: () => void, ...content: (string | Node)[]) {
  const button = document.createElement('button')
  button.append(...content)
  button.onclick = onclick
  return button
}

/** A banner rendered by the page itself: it needs no permission. A new one replaces the previous one. */
export const { showLocalNotification, clearNotifications, onLocalNotificationPress }: LocalNotifications = {
  showLocalNotification({ title, body = '', data }) {
    const heading = document.createElement('strong')
    heading.textContent = title
    const words = document.createElement('span')
    words.textContent = body
    const card = document.createElement('div')
    const cross = createButton(() => close(card), '×')
    cross.ariaLabel = translate('common.dismiss')
    card.className = 'tolva-notice'
    card.onanimationend = ({ animationName }) => animationName === 'tolva-notice-stays' && close(card)
    card.append(
      createButton(
        () => {
          card.remove()
          press(data)
        },
        heading,
        words,
      ),
      cross,
    )
    place ??= createPlace()
    const last = place.firstElementChild
    place.append(card)
    if (last?.contains(document.activeElement)) cross.focus()
    last?.remove()
  },
  clearNotifications: () => place?.replaceChildren(),
  onLocalNotificationPress(listener) {
    press = listener
    place ??= createPlace() // screen readers only announce changes in a live region that already exists
  },
}
