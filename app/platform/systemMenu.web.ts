export { systemAlert as systemMenu } from './systemAlert.web';
