import { FormTextField } from 'app/components/form-cells'
import { translate } from 'app/i18n/translate'
import { focusKeyboard } from 'app/platform/inputs/focus-keyboard'
import { type RefObject, useEffect, useState } from 'react'
import type { TextInput } from 'react-native'
import { ButtonBlock } from './button-block'

const texts = {
  store: {
    titleTx: 'actionButtons.storeLink',
    previewTx: 'actionButtons.store',
    addTx: 'actionButtons.addShop',
    footerTx: 'actionButtons.shopDescription',
    nameTx: 'communitySettings.shop',
    placeholderTx: 'communitySettings.shopPlaceholder',
  },
  website: {
    titleTx: 'actionButtons.website',
    previewTx: 'actionButtons.website',
    addTx: 'actionButtons.addWebsite',
    footerTx: 'actionButtons.websiteDescription',
    nameTx: 'communitySettings.website',
    placeholderTx: 'communitySettings.websitePlaceholder',
  },
} as const

interface LinkBlockProps {
  button: keyof typeof texts
  value: string
  onChange: (value: string) => void
  inputRef: RefObject<TextInput | null>
}

/** Settings for a button that opens a link. The field is shown if there is a link, or while one is typed. */
export function LinkBlock({ button, value, onChange, inputRef }: LinkBlockProps) {
  const { nameTx, placeholderTx, addTx, footerTx, ...block } = texts[button]
  const [isTyping, setIsTyping] = useState(false)
  useEffect(() => {
    if (!isTyping) return
    const timer = focusKeyboard(inputRef)
    return () => clearTimeout(timer)
  }, [isTyping, inputRef])

  if (!value && !isTyping)
    return (
      <ButtonBlock
        {...block}
        {...{ button, addTx, footerTx }}
        displayTx="actionButtons.display"
        onAdd={() => setIsTyping(true)}
      />
    )
  return (
    <ButtonBlock {...block} button={button} displayTx="actionButtons.display">
      <FormTextField
        forwardedRef={inputRef}
        value={value}
        onChangeText={onChange}
        onFocus={() => setIsTyping(true)}
        onBlur={() => setIsTyping(false)}
        placeholderTx={placeholderTx}
        accessibilityLabel={translate(nameTx)}
        autoCapitalize="none"
        inputMode="url"
        returnKeyType="done"
      />
    </ButtonBlock>
  )
}
