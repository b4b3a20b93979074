/** True for a name of Chinese characters alone. */
export const isChinese = (text?: string | null): boolean => /^[\u4e00-\u9fa5]+$/.test(text ?? '');

/** What is Chinese of a text. @public */
export const getChinese = (text: string): string => text.replace(/[^\u4e00-\u9fa5]/g, '');
