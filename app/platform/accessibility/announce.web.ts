const LATER = 100
const STAYS = 2000

let region: HTMLElement | undefined
let timer: ReturnType<typeof setTimeout>

function createRegion() {
  const element = document.createElement('div')
  element.role = 'status'
  element.style.cssText = 'position: fixed; top: 0; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)'
  document.body.append(element)
  return element
}

const write = (words: string, delay: number) => {
  clearTimeout(timer)
  timer = setTimeout(() => {
    if (!region) return
    region.textContent = words
    if (words) write('', STAYS) // or screen readers would find it at the end of every page
  }, delay)
}

/** Read aloud by screen readers, which only announce changes in a live region that already exists. */
export const announce = (words: string) => {
  region ??= createRegion()
  write(words, LATER)
}
