/** On phones sheets avoid the keyboard by themselves. */
export const useKeyboardShrinkage = () => 1
