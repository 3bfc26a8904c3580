/** No-op on phones. */
export {}
