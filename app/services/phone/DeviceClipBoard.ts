import { clipboard } from '@/platform/clipboard';
import { show } from '../notices/toast';

export const DeviceClipBoard = {
  async set(text: string): Promise<void> {
    if (await clipboard.write(text)) show('已复制至剪切板');
  },

  get: () => clipboard.read(),
};
