import { expect } from '@playwright/test'
import { startDevice } from '../device'
import type { Storage } from '../system/storage'
import { findCovered } from '../user/covered'
import { settle } from '../user/places'
import { findMisfits } from '../user/room'
import { textOf } from '../user/user'
import { under, type View } from '../views/view'
import { test } from './fixtures'

/** Buttons that screen readers don't reach: iOS reads an accessible view as one element. */
const findBuried = ({ props, children }: View, isBuried = false): string[] => {
  const isButton = props.accessible && props.accessibilityRole === 'button' && !props.accessibilityElementsHidden
  const name = `The button "${props.accessibilityLabel ?? ''}" stands in another one`
  return [
    ...(isBuried && isButton ? [name] : []),
    ...children.flatMap((child) => findBuried(child, isBuried || props.accessible === true)),
  ]
}

const isFilled = (view: View) => Boolean(view.props.backgroundColor) && textOf(view).trim() !== ''

/** Finds text that fades into its background: by default, Android fades each part separately. Invisible from 0.9 on. */
const findFaded = (view: View) =>
  under(view)
    .filter(
      ({ props }) => Number(props.opacity) % 1 && Number(props.opacity) < 0.9 && !props.needsOffscreenAlphaCompositing,
    )
    .filter((group) => group.props.accessibilityRole === 'button' || under(group).some(isFilled))
    .map((group) => `The words of "${textOf(group).trim()}" fade into what they lie on`)

test('every gallery page renders without errors, with room for all texts, fields and buttons', async ({
  platform,
  server,
}) => {
  const storage: Storage = { secrets: {}, values: {} }
  const bundle = `dist-phone/gallery/${platform}.js`
  const phone = startDevice({ platform, bundle, server: server.url, storage })
  const faults: Record<string, unknown[]> = {}
  for (const page of phone.apps()) {
    phone.open(page)
    await settle(phone, 100, 1000)
    const errors = [...phone.errors.splice(0), ...findMisfits(phone.screen), ...findCovered(phone)]
    errors.push(...phone.screen.views().flatMap((view) => (platform === 'ios' ? findBuried(view) : findFaded(view))))
    if (errors.length) faults[page] = errors
  }
  phone.stop()
  expect(faults).toEqual({})
})
