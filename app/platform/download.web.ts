import type { download as Download } from './download';
import { refusedFile } from './refusedFile';
import { safeMediaType } from './safeMediaType';

async function* chunksOf(response: Response) {
  const reader = response.body?.getReader();
  for (let part = await reader?.read(); part?.value; part = await reader?.read()) yield part.value;
}

/** The browser saves the file like any download. Resolves with the address of a copy in memory, which opens it. */
export const download: typeof Download = async ({ url, fileName, headers, onProgress, signal }) => {
  const response = await fetch(url, { headers, signal }).catch(() => {
    throw new Error('网络连接错误！');
  });
  const type = response.headers.get('content-type') ?? '';
  const refusal = await refusedFile(response.status, type, () => response.text());
  if (refusal !== undefined) throw new Error(refusal);

  const total = Number(response.headers.get('content-length'));
  onProgress?.(0, total);
  const chunks: Uint8Array<ArrayBuffer>[] = [];
  let received = 0;
  for await (const chunk of chunksOf(response)) {
    chunks.push(chunk);
    received += chunk.length;
    onProgress?.(total > 0 ? received / total : 0, Math.max(received, total));
  }

  const address = URL.createObjectURL(new Blob(chunks, { type: safeMediaType(type) }));
  Object.assign(document.createElement('a'), { href: address, download: fileName }).click();
  return address;
};
