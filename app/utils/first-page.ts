let tell = () => {}

/** What can wait does so until the first page is there and has had a second to fetch its pictures. */
export const firstPage = new Promise<void>((resolve) => {
  tell = resolve
})

export const setFirstPageShown = () => {
  setTimeout(tell, 1000)
}
