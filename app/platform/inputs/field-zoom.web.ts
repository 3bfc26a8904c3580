/**
 * iPhones zoom into a focused field whose text is smaller than 16 pixels, and stay zoomed in, with the page's edge out
 * of sight. There, this limit prevents only that; in other browsers, users couldn't zoom by hand any more.
 */
const viewport = document.querySelector<HTMLMetaElement>('meta[name=viewport]')
if (viewport && CSS.supports('-webkit-touch-callout', 'none')) viewport.content += ', maximum-scale=1'

export {}
