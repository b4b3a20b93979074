/** The local gateway serves the page as well. */
export const gatewayOrigin = window.location.origin;
