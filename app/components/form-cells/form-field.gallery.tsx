import { RadioRow } from 'app/design-system/components/molecules/rows'
import { wait } from 'app/utils/wait'
import { InNavigator } from 'gallery/in-navigator'
import { Sample } from 'gallery/sample'
import { Button } from '../legacy/button'
import { FormField, FormInput, FormScrollView, FormTextCell, FormToggleField, useForm } from '.'

const choices = ['Casual', 'Competitive'].map((name) => ({ value: name, titleText: name }))

const Team = () => {
  const form = useForm({
    values: { name: '', about: '', players: '5', style: 'Casual', isPublic: false, game: '' },
    save: async ({ name }, refuse) => {
      await wait(1000)
      if (name.toLowerCase() !== 'owls') return { kind: 'server' }
      refuse('name', 'This name is taken.')
      return { kind: 'conflict' }
    },
  })
  return (
    <FormScrollView isBusy={form.isSaving}>
      <FormInput form={form} name="name" rules={{ required: 'A team needs a name.' }} placeholder="Name" />
      <FormInput
        form={form}
        name="about"
        rules={{ maxLength: { value: 100, message: 'At most 100 characters.' } }}
        multiline
        placeholder="About"
      />
      <FormInput
        form={form}
        name="players"
        rules={{ max: { value: 10, message: 'At most 10 players.' } }}
        keyboardType="number-pad"
        accessibilityLabel="Players"
      />
      <FormField form={form} name="style">
        {({ value, onChange }) => <RadioRow sections={choices} selectedValue={value} onChange={onChange} />}
      </FormField>
      <FormField form={form} name="isPublic">
        {(field) => <FormToggleField {...field} text="Public" tapCellToSwitch />}
      </FormField>
      <FormField form={form} name="game" rules={{ required: 'Choose a game.' }}>
        {({ value, onChange }) => (
          <FormTextCell text={value || 'Game'} rightIcon="lockInCircle" onPress={() => onChange('Chess')} />
        )}
      </FormField>
      <Button text={form.isSaving ? 'Saving' : 'Save'} onPress={form.submit} />
    </FormScrollView>
  )
}

export default () => (
  <Sample name="Each cell has its error below it; “Owls” is refused, other names fail" height={420}>
    <InNavigator>
      <Team />
    </InNavigator>
  </Sample>
)
