/** Memoizes a request: all calls share one response. After a failure, the next call sends the request again. */
export function memoizeResponse<Data>(request: () => Promise<Data>): () => Promise<Data> {
  let response: Promise<Data> | undefined;
  return () =>
    (response ??= request().catch((failure: unknown) => {
      response = undefined;
      throw failure;
    }));
}
