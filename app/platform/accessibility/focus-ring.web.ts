const { dataset } = document.documentElement

/**
 * The last thing used was the keyboard. Browsers draw their focus ring also around what a script focuses before any key
 * was pressed: without this mark `public/index.html` hides it.
 */
export const isKeyboardUsed = () => 'keyboard' in dataset

window.addEventListener('keydown', () => (dataset.keyboard = ''), true)
window.addEventListener('pointerdown', () => delete dataset.keyboard, true)
