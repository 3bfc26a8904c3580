import type { Locator } from '@playwright/test'

/** The contrast ratio, from 1 to 21, of a white text against the lightest part of its background. */
export async function contrastOf(text: Locator) {
  const page = text.page()
  await text.scrollIntoViewIfNeeded()
  const clip = await text.boundingBox()
  if (!clip) throw new Error('Nothing there to read')
  const opacity = await text.evaluate((element: HTMLElement) => {
    const { opacity } = getComputedStyle(element)
    element.style.visibility = 'hidden'
    return Number(opacity)
  })
  const picture = [...(await page.screenshot({ clip }))]
  await text.evaluate((element: HTMLElement) => element.style.removeProperty('visibility'))

  return page.evaluate(
    async ({ picture, opacity }) => {
      const image = await createImageBitmap(new Blob([new Uint8Array(picture)]))
      const context = new OffscreenCanvas(image.width, image.height).getContext('2d')
      if (!context) throw new Error('No canvas')
      context.drawImage(image, 0, 0)
      const { data } = context.getImageData(0, 0, image.width, image.height)
      const lightOf = (red = 0, green = 0, blue = 0) =>
        0.05 + 0.2126 * (red / 255) ** 2.2 + 0.7152 * (green / 255) ** 2.2 + 0.0722 * (blue / 255) ** 2.2
      const contrasts = Array.from({ length: data.length / 4 }, (_, at) => {
        const behind = [...data.slice(4 * at, 4 * at + 3)]
        return lightOf(...behind.map((part) => part + (255 - part) * opacity)) / lightOf(...behind)
      })
      return Math.min(...contrasts)
    },
    { picture, opacity },
  )
}
