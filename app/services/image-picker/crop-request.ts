import type { PicturePart } from 'app/platform/media/crop-picture'
import type { PickedMedia } from 'app/platform/media/image-picker'
import { beforeSignOut } from 'app/utils/before-sign-out'
import { observable, runInAction } from 'mobx'

export interface Crop {
  width: number
  height: number
  isRound: boolean
}

export interface CropRequest extends Crop {
  picture: PickedMedia
  /** Called without an area if the user cancels. */
  onChosen: (part?: PicturePart) => void
}

/** The pending crop request, rendered by the cropper above the app. */
export const cropRequest = observable.box<CropRequest | undefined>(undefined, { deep: false })

export const closeCropper = () => runInAction(() => cropRequest.set(undefined))

/**
 * Asks the user to crop a picture. Rejects on cancel; else the cropper stays open until the picture is cropped, so that
 * nobody saves the page below without it.
 */
export const choosePart = (picture: PickedMedia, crop: Crop) =>
  new Promise<PicturePart>((resolve, reject) => {
    let isAnswered = false
    const stop = beforeSignOut(() => void onChosen())
    const onChosen = (part?: PicturePart) => {
      if (isAnswered) return
      isAnswered = true
      stop()
      if (part) return resolve(part)
      closeCropper()
      reject(new Error('Cropping was cancelled.'))
    }
    runInAction(() => cropRequest.set({ picture, ...crop, onChosen }))
  })
