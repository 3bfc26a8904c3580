/** Free space above the highest sheet: enough for its drag handle and for a press on the backdrop. */
export const GAP = 24
