// `?text=1.3` shows everything as a reader with larger texts sees it. Runs before anything reads the size.
const factor = Number(new URLSearchParams(location.search).get('text'))
if (factor) document.documentElement.style.fontSize = `${factor * 16}px`
