/** Memoizes an answer: asks once for all who want to know. After a failure, the next one asks again. */
export function onceAnswered<Answer>(ask: () => Promise<Answer>): () => Promise<Answer> {
  let asked: Promise<Answer> | undefined;
  return () =>
    (asked ??= ask().catch((failure: unknown) => {
      asked = undefined;
      throw failure;
    }));
}
