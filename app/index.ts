import { AppRegistry } from 'react-native';
import { AppRoot } from './AppRoot';
import { startApp } from './platform/startApp';

const root = () => AppRoot;

AppRegistry.registerComponent('field_console', root);
startApp('field_console', root);
