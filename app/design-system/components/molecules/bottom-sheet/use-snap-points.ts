import type { BottomSheetModalProps } from '@gorhom/bottom-sheet'

type SnapPoints = BottomSheetModalProps['snapPoints']

/** On the phone a sheet makes room for the keyboard by itself. */
export const useSnapPoints = (snapPoints: SnapPoints): SnapPoints => snapPoints
