const FAILED = '下载失败，请稍后再试';

/** Returns why the server sent no file, or undefined if it did. Refusals are JSON, and often have the status 200. */
export async function refusedFile(
  status: number,
  type: string,
  read: () => Promise<string>,
): Promise<string | undefined> {
  const isFile = !type.includes('application/json');
  if (isFile) return status >= 200 && status < 300 ? undefined : FAILED;
  const reply = (await read()
    .then(JSON.parse)
    .catch(() => undefined)) as { desc?: string } | undefined;
  return reply?.desc || FAILED;
}
