/** Memoizes an answer: asks once for all who want to know. After a failure, the next one asks again. */
export function memoizeAnswer<Answer>(request: () => Promise<Answer>): () => Promise<Answer> {
  let response: Promise<Answer> | undefined;
  return () =>
    (response ??= request().catch((failure: unknown) => {
      response = undefined;
      throw failure;
    }));
}
