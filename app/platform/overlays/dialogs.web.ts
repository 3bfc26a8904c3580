import { isTyping } from '../inputs/is-typing'
import { delayUpdate } from '../lifecycle/hold-open'
import { onBackPress } from '../navigation/back-press'
import { blockSecondPress } from '../touch/block-second-press'
import { dialogStyle } from './dialog-style.web'
import type { DialogButton, Dialogs } from './dialogs.types'

const add = <Tag extends keyof HTMLElementTagNameMap>(parent: HTMLElement, tag: Tag, text = '') => {
  const element = document.createElement(tag)
  element.textContent = text
  parent.append(element)
  return element
}

function open(title: string, message?: string, buttons: DialogButton[] = [{ text: 'OK' }], field?: HTMLInputElement) {
  const dialog = add(document.body, 'dialog')
  dialog.className = 'tolva-dialog'
  dialog.role = 'alertdialog'
  dialog.ariaLabel = title
  add(dialog, 'style', dialogStyle)
  if (title) add(dialog, 'h2', title)
  if (message) add(dialog, 'p', message)
  if (field) dialog.append(field)

  // Escape and back count as "Cancel"; an alert without one must be answered.
  const stop = onBackPress(() => {
    const cancel = buttons.length === 1 ? buttons[0] : buttons.find(({ style }) => style === 'cancel')
    if (cancel) choose(cancel)
  }, 'dialog')
  const release = field ? delayUpdate() : () => {}
  const choose = (button?: DialogButton) => {
    stop()
    release()
    dialog.onclose = null
    dialog.close() // hands the focus back to where it was
    dialog.remove()
    button?.onPress?.(field?.value ?? '')
  }
  const row = add(dialog, 'footer')
  if (buttons.length > 2) row.className = 'column'
  for (const button of buttons) {
    const element = add(row, 'button', button.text)
    element.className = button.style ?? ''
    element.onclick = () => {
      blockSecondPress()
      choose(button)
    }
  }
  dialog.tabIndex = -1
  const wasTyping = !field && isTyping()
  const show = () => {
    dialog.showModal()
    if (wasTyping) dialog.focus() // not its first button: the next space would press it
  }
  dialog.oncancel = (event) => event.preventDefault()
  dialog.onclose = () => dialog.isConnected && show() // browsers don't let a page block a second Escape
  field?.addEventListener('keydown', ({ key }) => {
    if (key === 'Enter') choose(buttons.find(({ style }) => style !== 'cancel'))
  })
  show()
  blockSecondPress()
  return () => dialog.isConnected && choose()
}

export const { showAlert, prompt }: Dialogs = {
  showAlert(title, message, buttons, until) {
    const close = open(title, message, buttons)
    void until?.then(close)
  },
  prompt(title, message, buttons, { entered = '', longest } = {}) {
    const field = document.createElement('input')
    field.value = entered
    if (longest) field.maxLength = longest
    field.ariaLabel = title
    open(title, message, buttons, field)
  },
}
