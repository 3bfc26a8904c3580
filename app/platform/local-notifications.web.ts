import { FONT_FAMILIES } from 'app/theme/typography'
import type { LocalNotifications } from './local-notifications.types'

const STAYS = 10_000
const MOST = 3
const { book, medium } = FONT_FAMILIES
const style = `
.tolva-notices { position: fixed; z-index: 1000; top: 10px; left: 50%; width: min(370px, 100% - 20px);
  transform: translateX(-50%); pointer-events: none }
.tolva-notices button { display: block; width: 100%; margin-bottom: 8px; padding: 14px 16px; border: 0;
  border-radius: 16px; background: #fffffff5; color: #101010; font: 14px/18px '${book}', sans-serif; text-align: left;
  box-shadow: 0 6px 24px #0004; cursor: pointer; pointer-events: auto; overflow-wrap: anywhere;
  animation: tolva-notice 0.25s ease-out }
.tolva-notices strong { display: block; font: 15px/20px '${medium}', sans-serif }
@keyframes tolva-notice { from { transform: translateY(-120%) } }
`

let press: Parameters<LocalNotifications['onLocalNotificationPress']>[0] = () => {}

function createShelf() {
  const shelf = document.createElement('div')
  shelf.className = 'tolva-notices'
  shelf.role = 'status'
  const look = document.createElement('style')
  look.textContent = style
  shelf.append(look)
  document.body.append(shelf)
  return shelf
}
let shelf: HTMLElement | undefined

/** Rendered by the page, like a phone's banner: needs no permission. */
export const { showLocalNotification, onLocalNotificationPress }: LocalNotifications = {
  showLocalNotification({ title, body = '', data }) {
    shelf ??= createShelf()
    const card = document.createElement('button')
    const heading = document.createElement('strong')
    heading.textContent = title
    card.append(heading, body)
    card.onclick = () => {
      card.remove()
      press(data)
    }
    shelf.append(card)
    if (shelf.getElementsByTagName('button').length > MOST) shelf.querySelector('button')?.remove()
    setTimeout(() => card.remove(), STAYS)
  },
  onLocalNotificationPress(listener) {
    press = listener
  },
}
