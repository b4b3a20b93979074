/** The app's shared state. */
export * from './userStore';
export * from './dictStore';
export * from './filterStore';
export * from './projectStore';
export * from './visitStore';
export * from './customerStore';
export * from './merchantStore';
export * from './clueStore';
export * from './addressDataStore';
export * from './codePushStore';
export * from './messageStore';
export * from './deviceStore';
