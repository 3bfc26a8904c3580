/** No-op outside of Android. */
export {}
