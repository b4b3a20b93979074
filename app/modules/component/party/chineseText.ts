/** Whether a text consists of Chinese characters only. */
export const isChinese = (text?: string | null): boolean => /^[\u4e00-\u9fa5]+$/.test(text ?? '');

/** Removes all but the Chinese characters. @public */
export const getChinese = (text: string): string => text.replace(/[^\u4e00-\u9fa5]/g, '');
