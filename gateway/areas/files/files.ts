import { randomUUID } from 'node:crypto';
import { area } from '../../Area';
import { refuse } from '../../refuse';
import { viewer } from './viewer';

/** Uploaded files live in memory and are served at /files/… */
export const files = area({
  title: '文件',
  pages: { '/viewer': viewer },
  handlers: {
    'common.upload': ({ model, origin }, form) => {
      const content = form.get('file');
      if (!content || typeof content === 'string') refuse('请选择要上传的文件');
      const fileName = form.get('fileName');
      const name = typeof fileName === 'string' ? fileName : content.name;
      const id = randomUUID();
      model.files.set(id, { name, type: content.type, content });
      const urlPath = `/files/${id}/${encodeURIComponent(name)}`;
      return { id, url: origin + urlPath, urlPath, fileName: name, fileType: name.split('.').pop() ?? '' };
    },
  },
});
