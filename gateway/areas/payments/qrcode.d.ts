/** The package brings no types. */
declare module 'qrcode' {
  export function toDataURL(text: string, options: { margin: number; width: number }): Promise<string>;
}
