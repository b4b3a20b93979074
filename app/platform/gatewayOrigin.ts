/** Where `npm start` serves the local gateway, as seen from a phone or emulator with its port forwarded. */
export const gatewayOrigin = 'http://localhost:8080';
