/** Handlers by button text; a question for a text passes on what was entered. */
export type Dialog = Record<string, (entered?: string) => void>

const keys = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 }

/** Native dialogs, shown over the app. */
export function createDialogs() {
  const open: Dialog[] = []
  return {
    open,
    modules: {
      AlertManager: {
        alertWithArgs({ buttons }: { buttons: Record<string, string>[] }, choose: (id: number, text: string) => void) {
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
          open.push(Object.fromEntries(buttons.map(({ text }, at) => [text, (entered = '') => choose(0, at, entered)])))
        },
      },
      DialogManagerAndroid: {
        getConstants: () => ({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...keys }),
        showAlert(
          texts: Partial<Record<keyof typeof keys, string>>,
          _fail: () => void,
          choose: (action: string, key: number) => void,
        ) {
          const names = (Object.keys(keys) as (keyof typeof keys)[]).filter((name) => texts[name])
          open.push(Object.fromEntries(names.map((name) => [texts[name], () => choose('buttonClicked', keys[name])])))
        },
      },
    },
  }
}
