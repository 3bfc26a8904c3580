const { dataset } = document.documentElement

/**
 * The last thing used was the keyboard. Browsers also frame what a script focuses before any key was pressed:
 * index.html hides the frame without this mark.
 */
export const isKeyboardUsed = () => 'keyboard' in dataset

window.addEventListener('keydown', () => (dataset.keyboard = ''), true)
window.addEventListener('pointerdown', () => delete dataset.keyboard, true)
