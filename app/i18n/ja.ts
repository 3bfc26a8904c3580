/** What is translated so far; the rest is shown in English. */
export const ja = {
  common: {
    ok: 'OK 🇯🇵',
    cancel: 'Cancel 🇯🇵',
    back: 'Back 🇯🇵',
  },
}
