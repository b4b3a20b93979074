/** Where `npm start` serves the local gateway, as seen from a phone or emulator with its port forwarded. */
export const gatewayOrigin = process.env.EXPO_PUBLIC_GATEWAY_ORIGIN || 'http://localhost:8080';
