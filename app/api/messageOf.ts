/**
 * The text of an error for the user. A TypeError usually means that a response lacks something that the code reads. Its
 * own message would tell users nothing.
 */
export function messageOf(error: unknown): string {
  if (!(error instanceof TypeError)) return error instanceof Error ? error.message : String(error);
  $warn('[Reply]', error);
  return '服务器开小差，请稍后再试~！';
}
