import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { showAlert } from 'app/platform/overlays/dialogs'
import { observable, runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { Text } from 'react-native'
import { FormInput, FormScrollView, useForm } from '.'

jest.mock('app/platform/overlays/dialogs', () => ({ showAlert: jest.fn() }))

const Stack = createNativeStackNavigator()

/** A page that edits a group, over the one that opened it. `answer` ends a request. */
const open = () => {
  const group = observable({ name: 'Owls', topic: '' })
  const sent: object[] = []
  const answers: ((result: { kind: string }) => void)[] = []
  const Page = observer(() => {
    const form = useForm({
      values: { ...group },
      save: async (values, refuse) => {
        sent.push(values)
        const result = await new Promise<{ kind: string }>((resolve) => answers.push(resolve))
        if (result.kind === 'conflict') refuse('topic', 'Taken')
        return result
      },
    })
    return (
      <FormScrollView isBusy={form.isSaving}>
        {(['name', 'topic'] as const).map((name) => (
          <FormInput key={name} form={form} name={name} rules={{ required: `No ${name}` }} accessibilityLabel={name} />
        ))}
        <Text onPress={form.submit}>Done</Text>
        <Text onPress={form.submitOrLeave}>Save and close</Text>
      </FormScrollView>
    )
  })
  const navigation = createNavigationContainerRef<ParamListBase>()
  render(
    <NavigationContainer
      ref={navigation}
      initialState={{ index: 2, routes: [{ name: 'first' }, { name: 'below' }, { name: 'page' }] }}
    >
      <Stack.Navigator>
        <Stack.Screen name="first">{() => null}</Stack.Screen>
        <Stack.Screen name="below">{() => null}</Stack.Screen>
        <Stack.Screen name="page" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  const field = (name: string) => screen.getByRole<HTMLInputElement>('textbox', { name })
  return {
    group,
    sent,
    field,
    type: (name: string, value: string) => act(async () => void fireEvent.change(field(name), { target: { value } })),
    pressDone: (times = 1) =>
      act(async () => {
        for (let press = 0; press < times; press++) fireEvent.click(screen.getByText('Done'))
      }),
    saveAndClose: () => act(async () => void fireEvent.click(screen.getByText('Save and close'))),
    answer: (kind: string) => act(async () => answers.pop()?.({ kind })),
    goBack: () => act(async () => navigation.goBack()),
    current: () => navigation.getCurrentRoute()?.name,
  }
}

const alerts = jest.mocked(showAlert).mock.calls
beforeEach(() => void alerts.splice(0))

/** Presses a button of the newest alert. */
const choose = (name: string) =>
  act(async () =>
    alerts
      .at(-1)?.[2]
      ?.find(({ text }) => text === name)
      ?.onPress?.(''),
  )

test('an invalid field shows its error and gets focus, and nothing is sent', async () => {
  const { type, pressDone, field, sent } = open()
  await type('name', 'Foxes')
  await pressDone()
  expect(screen.getByRole('alert').textContent).toBe('No topic')
  expect(document.activeElement).toBe(field('topic'))
  expect(sent).toEqual([])
  await type('topic', 'Chess')
  expect(screen.queryByRole('alert')).toBeNull()
})

test('a double press saves once; a failure shows an alert and keeps the input; success closes the page', async () => {
  const { type, pressDone, answer, field, sent, current } = open()
  await type('topic', 'Chess')
  await pressDone(2)
  await pressDone()
  expect(sent).toEqual([{ name: 'Owls', topic: 'Chess' }])
  await answer('server')
  expect(alerts.map(([title]) => title)).toEqual(['Something went wrong. Please try again.'])
  expect(field('topic').value).toBe('Chess')

  await pressDone()
  await answer('conflict')
  expect(screen.getByRole('alert').textContent).toBe('Taken')
  await pressDone()
  await answer('ok')
  expect(current()).toBe('below')
  expect(sent).toHaveLength(3)
  expect(alerts).toHaveLength(1)
})

test('discarding unsaved changes needs confirmation, even after the saved values reload', async () => {
  const { type, field, goBack, current, group } = open()
  await type('topic', 'Chess')
  await act(async () => runInAction(() => Object.assign(group, { name: 'Foxes', topic: 'Go' })))
  expect([field('name').value, field('topic').value]).toEqual(['Foxes', 'Chess'])
  await goBack()
  await goBack()
  expect(alerts).toHaveLength(1)
  await choose('Cancel')
  expect(current()).toBe('page')
  await goBack()
  await choose('Leave')
  expect(current()).toBe('below')
})

test('going back while saving waits for the response, and closes one page', async () => {
  const { type, pressDone, answer, goBack, current } = open()
  await type('topic', 'Chess')
  await pressDone()
  await goBack()
  expect(current()).toBe('page')
  await answer('ok')
  expect(current()).toBe('below')
  expect(alerts).toHaveLength(0)
})

test('a page whose back button saves can be left although saving fails', async () => {
  const { type, saveAndClose, answer, sent, current } = open()
  await type('topic', 'Chess')
  await saveAndClose()
  await answer('server')
  await choose('Try again')
  expect(sent).toHaveLength(2)
  await answer('server')
  expect(current()).toBe('page')
  await choose('Leave without saving')
  expect([current(), sent.length]).toEqual(['below', 2])
})

test('an untouched page closes at once', async () => {
  const { goBack, current } = open()
  await goBack()
  expect([current(), alerts.length]).toEqual(['below', 0])
})
