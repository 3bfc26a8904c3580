/**
 * Turns off React's performance tracks. For these, development builds compare the fields of old and new props, which
 * fails for records that the stores have replaced: each update would cause thousands of warnings and errors, and slow
 * the page down. React looks for this method when it loads.
 */
if (__DEV__) Reflect.deleteProperty(console, 'timeStamp')
