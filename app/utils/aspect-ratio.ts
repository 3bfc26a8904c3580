/** Width to height. On equal distance the earlier one wins. */
export const SUPPORTED_VIDEO_ASPECT_RATIOS = [9 / 16, 16 / 9, 3 / 4, 1] as const
export const SUPPORTED_IMAGE_ASPECT_RATIOS = SUPPORTED_VIDEO_ASPECT_RATIOS

export function nearestAspectRatio(
  width: number | null | undefined,
  height: number | null | undefined,
  ratios: readonly number[],
  fallback: number,
) {
  if (!width || !height) return fallback
  const distance = (ratio: number) => Math.abs(ratio - width / height)
  return ratios.reduce((best, ratio) => (distance(ratio) < distance(best) ? ratio : best), ratios[0] ?? fallback)
}
