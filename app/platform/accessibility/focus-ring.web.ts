const { dataset } = document.documentElement

/**
 * Whether the last input came from the keyboard. Browsers also draw their focus ring around what a script focuses
 * before any key press: `public/index.html` hides it unless this mark is set.
 */
export const isKeyboardUsed = () => 'keyboard' in dataset

window.addEventListener('keydown', () => (dataset.keyboard = ''), true)
window.addEventListener('pointerdown', () => delete dataset.keyboard, true)
