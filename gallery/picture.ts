const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="400"><defs>
<linearGradient id="sky" x2="0" y2="1"><stop stop-color="#27306e"/><stop offset="1" stop-color="#f58d6d"/></linearGradient></defs>
<path fill="url(#sky)" d="M0 0h600v400H0z"/><circle cx="420" cy="190" r="54" fill="#ffe0a8"/>
<path fill="#3b3a76" d="M0 290l120-120 110 100 90-70 150 140 130-90v150H0z"/><path fill="#1d2250" d="M0 340l180-60 160 70 260-60v110H0z"/></svg>`

/** An inline picture of 600 by 400. */
export const PICTURE = `data:image/svg+xml,${encodeURIComponent(drawing)}`
