const read = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10) || 0)

/** Compares versions part by part, as numbers: "1.10.0" is newer than "1.9". */
export function isNewerVersion(version: string, than: string) {
  const others = read(than)
  const difference = read(version)
    .map((part, index) => part - (others[index] ?? 0))
    .find((one) => one !== 0)
  return (difference ?? 0) > 0
}
