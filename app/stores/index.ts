/** The app's shared state. */
export { userStore } from './userStore';
export { DICT_TYPE, dictStore } from './dictStore';
export { FILTER_TYPE, filterStore } from './filterStore';
export { projectStore } from './projectStore';
export { visitStore } from './visitStore';
export { customerStore } from './customerStore';
export { merchantStore } from './merchantStore';
export { clueStore } from './clueStore';
export { addressDataStore } from './addressDataStore';
export { codePushStore } from './codePushStore';
export { messageStore } from './messageStore';
export { deviceStore } from './deviceStore';
