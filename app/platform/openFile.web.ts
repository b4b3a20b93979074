import type { openFile as Open } from './openFile';

export const openFile: typeof Open = path => Promise.resolve(window.open(path, '_blank'));
