/**
 * iPhones zoom into a field with letters below 16 pixels, and stay there: then the page's edge is out of sight. They keep
 * to this limit only for that, and people can still zoom by hand, which other browsers would deny them.
 */
const viewport = document.querySelector<HTMLMetaElement>('meta[name=viewport]')
if (viewport && CSS.supports('-webkit-touch-callout', 'none')) viewport.content += ', maximum-scale=1'

export {}
