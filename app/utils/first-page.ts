let tell = () => {}

/** Resolves one second after the first page was shown: low-priority work and prefetching wait for it. */
export const firstPage = new Promise<void>((resolve) => {
  tell = resolve
})

export const setFirstPageShown = () => {
  setTimeout(tell, 1000)
}
