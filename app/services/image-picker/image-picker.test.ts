import * as alerts from 'app/dialogs/alerts'
import * as constants from 'app/platform/constants'
import * as picker from 'app/platform/media/image-picker'
import { finishForSignOut } from 'app/utils/before-sign-out'
import { until } from 'app/utils/testing/until'
import { cropRequest } from './crop-request'
import { enlarge, partInFrame, settle } from './placement'
import { showImagePicker } from './show-image-picker'

jest.mock('app/platform/media/image-picker', () => ({ pickMedia: jest.fn() }))
jest.mock('app/dialogs/alerts')

test('a file of 200 MiB is accepted, a larger one rejected with an alert', async () => {
  const picked = { path: 'p', mime: 'video/mp4', width: 1, height: 1, size: 209_715_200 }
  jest.mocked(picker.pickMedia).mockResolvedValue(picked)
  await expect(showImagePicker()).resolves.toBe(picked)

  picked.size++
  await expect(showImagePicker()).rejects.toThrow('Max file size of 209715200 exceeded - received 209715201 bytes')
  expect(alerts.showGeneralAlert).toHaveBeenCalledWith({
    titleTx: 'errors.maxFileSizeTitle',
    messageTx: 'errors.maxFileSizeMessage',
  })
})

test('cancelling shows no alert, an unreadable picture does', async () => {
  jest.mocked(alerts.showGeneralAlert).mockClear()
  jest.mocked(picker.pickMedia).mockResolvedValue(null)
  await expect(showImagePicker()).rejects.toThrow()
  expect(alerts.showGeneralAlert).not.toHaveBeenCalled()

  const unreadable = { titleTx: 'errors.unreadableFile' }
  const photo = { path: 'p', mime: 'image/heic', width: 0, height: 0, size: 1 }
  jest.mocked(picker.pickMedia).mockResolvedValueOnce(photo)
  await expect(showImagePicker()).rejects.toThrow()
  jest.mocked(picker.pickMedia).mockResolvedValueOnce({ ...photo, mime: 'image/svg+xml', width: 300, height: 200 })
  await expect(showImagePicker()).rejects.toThrow()
  jest.mocked(picker.pickMedia).mockRejectedValue(new Error('Unsupported file type'))
  await expect(showImagePicker()).rejects.toThrow()
  expect(jest.mocked(alerts.showGeneralAlert).mock.calls).toEqual([[unreadable], [unreadable], [unreadable]])

  expect(alerts.generalErrorAlert).not.toHaveBeenCalled()
  jest.replaceProperty(constants, 'IS_WEB', false)
  jest.mocked(picker.pickMedia).mockRejectedValue(new Error('It is in the cloud.'))
  await expect(showImagePicker()).rejects.toThrow('It is in the cloud.')
  expect(alerts.generalErrorAlert).toHaveBeenCalledTimes(1)
})

test('signing out cancels a pick that an iPhone is still loading', async () => {
  jest.replaceProperty(constants, 'IS_IOS', true)
  jest.mocked(picker.pickMedia).mockReturnValue(new Promise(() => {}))
  const picking = showImagePicker()
  void finishForSignOut()
  await expect(picking).rejects.toThrow('Nothing was picked.')
})

test('the cropper closes with a forced sign-out, and opens again for the next user', async () => {
  jest.mocked(picker.pickMedia).mockResolvedValue({ path: 'p', mime: 'image/png', width: 1, height: 1, size: 1 })
  for (const _user of ['ana', 'ben']) {
    const picking = showImagePicker({ cropping: true })
    await until(() => cropRequest.get() !== undefined)
    void finishForSignOut()
    await expect(picking).rejects.toThrow('Cropping was cancelled.')
    expect(cropRequest.get()).toBeUndefined()
  }
})

const picture = { width: 1200, height: 800 }
const frame = { width: 300, height: 300 }

test.each([
  ['as it opens', { x: 0, y: 0, zoom: 1 }, { originX: 200, originY: 0, width: 800, height: 800 }],
  ['dragged beyond its edge', { x: 999, y: 50, zoom: 1 }, { originX: 0, originY: 0, width: 800, height: 800 }],
  ['larger, at its far corner', { x: -999, y: -999, zoom: 2 }, { originX: 800, originY: 400, width: 400, height: 400 }],
  [
    'enlarged, with the same middle',
    enlarge({ x: 75, y: 0, zoom: 1 }, 2),
    { originX: 200, originY: 200, width: 400, height: 400 },
  ],
  ['smaller than the frame', { x: 0, y: 0, zoom: 0.5 }, { originX: 200, originY: 0, width: 800, height: 800 }],
])('the crop of a picture %s', (_, placement, part) => {
  expect(partInFrame(picture, frame, settle(picture, frame, placement))).toEqual(part)
})
