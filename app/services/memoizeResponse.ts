/** Memoizes a request: all calls share one response. After a failure, the next call sends the request again. */
export function memoizeResponse<Answer>(request: () => Promise<Answer>): () => Promise<Answer> {
  let response: Promise<Answer> | undefined;
  return () =>
    (response ??= request().catch((failure: unknown) => {
      response = undefined;
      throw failure;
    }));
}
