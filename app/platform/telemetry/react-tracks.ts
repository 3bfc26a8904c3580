/**
 * For its performance tracks a development build of React compares the fields of old and new props. Records that the
 * stores have replaced don't bear that: each update brought thousands of warnings and errors, and slowed the page down.
 * React looks for this method when it loads.
 */
if (__DEV__) Reflect.deleteProperty(console, 'timeStamp')
