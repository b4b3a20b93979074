import { AppRegistry, type ComponentProvider } from 'react-native';

/** The generated native projects start the component called "main". */
export const startApp = (_name: string, root: ComponentProvider) =>
  void AppRegistry.registerComponent('main', root);
