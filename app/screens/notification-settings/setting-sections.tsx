import { RadioRow, SpacerRow, SwitchRow } from 'app/design-system/components/molecules/rows'
import { showFailure } from 'app/dialogs/show-failure'
import type { NotificationSettingsSection } from 'app/models/notifications-store/notification-settings'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { inOrder } from './in-order'

interface SettingSectionsProps {
  sections?: { values(): Iterable<NotificationSettingsSection> }
  save: (key: string, value: string) => Promise<{ kind: string }>
}

/** The settings of a category or subcategory, as the server lists and words them. */
export const SettingSections = observer(({ sections, save }: SettingSectionsProps) =>
  inOrder(sections).map((section) => (
    <SettingSection key={section.key} section={section} save={(value) => save(section.key, value)} />
  )),
)

interface SettingSectionProps {
  section: NotificationSettingsSection
  save: (value: string) => Promise<{ kind: string }>
}

const SettingSection = observer(function SettingSection({ section, save }: SettingSectionProps) {
  /** Shown while it is being saved. */
  const [pending, setPending] = useState<string>()
  const value = pending ?? section.value
  const isSaving = pending !== undefined

  const change = async (next: string) => {
    setPending(next)
    showFailure(await save(next))
    setPending(undefined)
  }
  if (section.type === 'toggle')
    return (
      <SwitchRow
        titleText={section.label}
        value={value === 'on'}
        disableTouches={isSaving}
        onChange={(isOn) => void change(isOn ? 'on' : 'off')}
      />
    )
  if (section.type !== 'radio-select') return null
  return (
    <>
      <RadioRow
        titleText={section.label}
        sections={[...section.options].map(([option, titleText]) => ({ value: option, titleText }))}
        selectedValue={value}
        disableTouches={isSaving}
        onChange={(next) => void change(next)}
      />
      <SpacerRow />
    </>
  )
})
