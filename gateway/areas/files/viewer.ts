import type { StoredFile } from '@/services/documents/StoredFile';
import type { AdminPage } from '../../AdminPage';
import { html } from '../../pages/html';

interface Viewed {
  /** File records, or only their addresses. */
  files?: (StoredFile | string)[];
  /** The one shown first. */
  index?: number;
}

export const viewer: AdminPage = {
  title: '查看图片',
  show(_call, { files = [], index = 0 }: Viewed) {
    const addresses = files.map(file => (typeof file === 'string' ? file : file.url));
    return html`${[...addresses.slice(index), ...addresses.slice(0, index)].map(
      address => html`<img src="${address}" alt="图片" />`,
    )}`;
  },
};
