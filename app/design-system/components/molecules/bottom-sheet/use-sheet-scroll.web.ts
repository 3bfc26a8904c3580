/** Browsers scroll a sheet's list like any other. */
export const useSheetScroll = () => undefined
