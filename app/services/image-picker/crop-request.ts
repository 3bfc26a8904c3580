import type { PicturePart } from 'app/platform/crop-picture'
import type { PickedMedia } from 'app/platform/image-picker'
import { observable, runInAction } from 'mobx'

export interface Crop {
  width: number
  height: number
  isRound: boolean
}

export interface CropRequest extends Crop {
  picture: PickedMedia
  /** Without an area the user has cancelled. */
  onChosen: (part?: PicturePart) => void
}

/** The pending crop request, rendered by the cropper above the app. */
export const cropRequest = observable.box<CropRequest | undefined>(undefined, { deep: false })

/** Asks the user to crop a picture. Rejects on cancel. */
export const choosePart = (picture: PickedMedia, crop: Crop) =>
  new Promise<PicturePart>((resolve, reject) => {
    const onChosen = (part?: PicturePart) => {
      runInAction(() => cropRequest.set(undefined))
      if (part) resolve(part)
      else reject(new Error('Cropping was cancelled.'))
    }
    runInAction(() => cropRequest.set({ picture, ...crop, onChosen }))
  })
