export interface RowChange<Item> {
  item: Item
  key: string
  isViewable: boolean
}

interface Row<Item> {
  item: Item
  since: number
  reported: boolean
}

/** How long a row has to stay on screen before somebody can have looked at it. */
const LOOK_MS = 250

/** Tells which rows came into view and stayed, and which of those left. Rows are known by their keys, not their places. */
export const watchRows = <Item>(report: (changed: RowChange<Item>[]) => void) => {
  let rows = new Map<string, Row<Item>>()
  let timer: ReturnType<typeof setTimeout> | undefined

  const reportStayed = () => {
    timer = undefined
    const stayed = [...rows].filter(([, row]) => !row.reported && Date.now() - row.since >= LOOK_MS)
    for (const [, row] of stayed) row.reported = true
    if (stayed.length > 0) report(stayed.map(([key, { item }]) => ({ key, item, isViewable: true })))
    wait()
  }

  /** For the row that came first; it may be gone by then, and others may have come. */
  const wait = () => {
    if (timer !== undefined) return
    const oldest = Math.min(...[...rows.values()].filter((row) => !row.reported).map((row) => row.since))
    if (oldest !== Number.POSITIVE_INFINITY) timer = setTimeout(reportStayed, oldest + LOOK_MS - Date.now())
  }

  return {
    /** The rows that are on screen now. */
    update(inView: [key: string, item: Item][]) {
      const before = rows
      rows = new Map(
        inView.map(([key, item]) => [key, { since: Date.now(), reported: false, ...before.get(key), item }]),
      )
      const left = [...before].filter(([key, row]) => row.reported && !rows.has(key))
      if (left.length > 0) report(left.map(([key, { item }]) => ({ key, item, isViewable: false })))
      wait()
    },
    stop() {
      clearTimeout(timer)
      timer = undefined
    },
  }
}
