// `?text=1.3` simulates larger system text. Must run before any module reads the text size.
const factor = Number(new URLSearchParams(location.search).get('text'))
if (factor) document.documentElement.style.fontSize = `${factor * 16}px`
