import type { download as Download } from './download';
import { refusedFile } from './refusedFile';

async function* chunksOf(response: Response) {
  const reader = response.body?.getReader();
  for (let part = await reader?.read(); part?.value; part = await reader?.read()) yield part.value;
}

/**
 * What opens from memory runs in the app's own name. So only what can't hold a script keeps its type; the browser
 * saves all else instead of showing it.
 */
const harmless = (type: string) =>
  /^(application\/pdf|image\/(jpeg|png|gif|webp|bmp))\b/i.test(type) ? type : 'application/octet-stream';

/** The browser keeps the file as it keeps any download; the address under which it is still in memory opens it. */
export const download: typeof Download = async ({ url, fileName, headers, onProgress }) => {
  const response = await fetch(url, { headers }).catch(() => {
    throw new Error('网络连接错误！');
  });
  const type = response.headers.get('content-type') ?? '';
  const refusal = await refusedFile(response.status, type, () => response.text());
  if (refusal !== undefined) throw new Error(refusal);

  onProgress?.(0);
  const total = Number(response.headers.get('content-length'));
  const chunks: Uint8Array<ArrayBuffer>[] = [];
  let received = 0;
  for await (const chunk of chunksOf(response)) {
    chunks.push(chunk);
    received += chunk.length;
    if (total > 0) onProgress?.(received / total);
  }

  const address = URL.createObjectURL(new Blob(chunks, { type: harmless(type) }));
  Object.assign(document.createElement('a'), { href: address, download: fileName }).click();
  return address;
};
