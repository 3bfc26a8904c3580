/** Handlers by button text; a question for a text passes on what was entered. */
export type Dialog = Record<string, (entered?: string) => void>

const keys = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 }

/** Native dialogs, shown over the app. What comes while it isn't in front is lost. */
export function createDialogs(isInFront: () => boolean) {
  const open: Dialog[] = []
  let closeAlert = () => {}
  let prompt: Dialog = {}
  return {
    open,
    modules: {
      AlertManager: {
        alertWithArgs({ buttons }: { buttons: Record<string, string>[] }, choose: (id: number, text: string) => void) {
          if (!isInFront()) return
          const texts = buttons.flatMap((button) => Object.entries(button))
          open.push(
            Object.fromEntries(texts.map(([id, text]) => [text, (entered = '') => choose(Number(id), entered)])),
          )
        },
      },
      ReactNativeAlert: {
        prompt(
          { buttons }: { buttons: { text: string }[] },
          _fail: () => void,
          choose: (action: number, button: number, entered: string) => void,
        ) {
          if (open.includes(prompt)) return
          prompt = Object.fromEntries(buttons.map(({ text }, at) => [text, (entered = '') => choose(0, at, entered)]))
          open.push(prompt)
        },
      },
      DialogManagerAndroid: {
        getConstants: () => ({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...keys }),
        /** The last one closes, without one of its buttons. */
        showAlert(
          texts: Partial<Record<keyof typeof keys, string>>,
          _fail: () => void,
          choose: (action: string, key?: number) => void,
        ) {
          if (!isInFront()) return
          closeAlert()
          const names = (Object.keys(keys) as (keyof typeof keys)[]).filter((name) => texts[name])
          const dialog: Dialog = Object.fromEntries(
            names.map((name) => [texts[name], () => choose('buttonClicked', keys[name])]),
          )
          open.push(dialog)
          closeAlert = () => {
            if (!open.includes(dialog)) return
            open.splice(open.indexOf(dialog), 1)
            choose('dismissed')
          }
        },
      },
    },
  }
}
