/** The app's text and message colours, as pictures use them. */
export const ink = '#333333';
export const dim = '#666666';
export const grey = '#999999';
export const pale = '#CCCCCC';
export const white = '#FFFFFF';
export const red = '#D92500';
export const alert = '#F25130';
export const orange = '#F28130';
export const yellow = '#F2A200';
export const green = '#00BE4F';
export const blue = '#0065FF';

/** The background gradient of a tile or disc, from the upper left to the lower right. */
export type Hue = readonly [light: string, deep: string];

export const hue = {
  red: ['#FF7A52', '#E03A12'],
  orange: ['#FFB066', '#F27A24'],
  amber: ['#FFCE5C', '#F2A200'],
  green: ['#5FDCA8', '#12B07A'],
  blue: ['#74ABFF', '#3071F2'],
  violet: ['#A99BFF', '#7961F2'],
  grey: ['#D3D7DE', '#A9AFBA'],
} as const satisfies Record<string, Hue>;
