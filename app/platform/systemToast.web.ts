export const systemToast = (_text: string, _duration: 'short' | 'long') => undefined;
