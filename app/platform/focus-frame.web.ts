/** Browsers also frame what a script focuses before any key was pressed: index.html hides the frame without this mark. */
const { dataset } = document.documentElement

window.addEventListener('keydown', () => (dataset.keyboard = ''), true)
window.addEventListener('pointerdown', () => delete dataset.keyboard, true)
