/** Props that the pager of tabs needs on this platform. */
export const pager = { style: undefined };
