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
    if (words) write('', STAYS) // else who reads on would find it at the end of each page
  }, delay)
}

/** Read aloud by screen readers, which notice what changes in a region that they know. */
export const announce = (words: string) => {
  region ??= createRegion()
  write(words, LATER)
}
