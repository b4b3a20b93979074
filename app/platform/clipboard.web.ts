import { getStringAsync } from 'expo-clipboard';
import type { clipboard as Clipboard } from './clipboard';

/**
 * The only way to copy on a page without HTTPS. It selects text of the page instead of an input: an open dialog would
 * take the focus from an input, and nothing would be copied.
 */
function copySelected(text: string): boolean {
  const words = document.createElement('pre');
  words.textContent = text;
  document.body.append(words);
  // While a frame has the focus, Firefox copies nothing, but reports success.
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
  /** Browsers only copy right after a press. If the text had to be fetched first, the user has to press again. */
  write: async text => {
    while (!(await copy(text))) {
      if ((await $alert('复制', text, ['复制', '取消'])) !== '复制') return false;
    }
    return true;
  },
  read: getStringAsync,
};
