import { safeMediaType } from '@/platform/safeMediaType';
import type { Page } from './pages';

export const storedFile: Page = async ({ model, request }) => {
  const file = model.files.get(request.path.split('/')[2] ?? '');
  // A 404 would make the server look for the file in the built app.
  if (!file) return { status: 410, body: '文件不存在' };
  return {
    status: 200,
    headers: { 'content-type': safeMediaType(file.type) },
    body: new Uint8Array(await file.content.arrayBuffer()),
  };
};
