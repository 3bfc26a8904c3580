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

/** Milliseconds in view before a row counts as seen. */
const LOOK_MS = 250

/** Reports which rows stayed in view, and which left. Rows are identified by key, not by index. */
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

  /** Sets a timer for the unreported row that has been in view longest. */
  const wait = () => {
    if (timer !== undefined) return
    const oldest = Math.min(...[...rows.values()].filter((row) => !row.reported).map((row) => row.since))
    if (oldest !== Number.POSITIVE_INFINITY) timer = setTimeout(reportStayed, oldest + LOOK_MS - Date.now())
  }

  return {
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
