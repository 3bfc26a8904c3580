/** Handlers by button text. Dialogs with a text field pass on what was entered. */
export type Dialog = Record<string, (entered?: string) => void>

const keys = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 }

/** Native dialogs, shown over the app. Alerts that open while it is in the background are lost. */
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
        /** Dismisses the previous alert, if it is still open. */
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
