import type { Page } from './pages';

export const storedFile: Page = async ({ model, request }) => {
  const file = model.files.get(request.path.split('/')[2] ?? '');
  // 404 would hand the address on to the built app.
  if (!file) return { status: 410, body: '文件不存在' };
  return {
    status: 200,
    headers: { 'content-type': file.type || 'application/octet-stream' },
    body: new Uint8Array(await file.content.arrayBuffer()),
  };
};
