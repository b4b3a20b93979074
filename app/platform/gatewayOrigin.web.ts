/** The local gateway serves the page as well, unless the page comes from the development server. */
export const gatewayOrigin = process.env.EXPO_PUBLIC_GATEWAY_ORIGIN || window.location.origin;
