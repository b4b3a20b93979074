/** What the user is told. Where a reply lacks what the code reads of it, the error itself is nothing to read. */
export function messageOf(error: unknown): string {
  if (!(error instanceof TypeError)) return error instanceof Error ? error.message : String(error);
  $warn('[Reply]', error);
  return '服务器开小差，请稍后再试~！';
}
