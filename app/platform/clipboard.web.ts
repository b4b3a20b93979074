import { getStringAsync } from 'expo-clipboard';
import type { clipboard as Clipboard } from './clipboard';

/**
 * All that there is on a page without HTTPS. What is copied are words of the page: an open dialog would take the focus
 * from a field, and nothing would be copied.
 */
function copySelected(text: string): boolean {
  const words = document.createElement('pre');
  words.textContent = text;
  document.body.append(words);
  // Firefox copies nothing while a frame has the focus, and says that it did.
  window.focus();
  window.getSelection()?.selectAllChildren(words);
  const isCopied = document.execCommand('copy');
  words.remove();
  return isCopied;
}

async function copy(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return copySelected(text);
  }
}

export const clipboard: typeof Clipboard = {
  /** Browsers copy only while a press is under way. A text that had to be fetched first needs another one. */
  write: async text => {
    while (!(await copy(text))) {
      if ((await $alert('复制', text, ['复制', '取消'])) !== '复制') return false;
    }
    return true;
  },
  read: getStringAsync,
};
