export * from './sticky-tab-view-screen'
export * from './sticky-tab-view-screen-context'
