export const isDevelopment = __DEV__ || window.location.hostname === 'localhost';
