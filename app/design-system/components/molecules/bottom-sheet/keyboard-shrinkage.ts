/** On phones a sheet makes room for the keyboard by itself. */
export const useKeyboardShrinkage = () => 1
