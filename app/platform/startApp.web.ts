import { AppRegistry, type ComponentProvider } from 'react-native';

export const startApp = (name: string, _root: ComponentProvider) =>
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
