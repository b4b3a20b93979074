export interface Reply {
  status: number;
  data: unknown;
}

/** A failed call. Its message is the text to show. */
export class ApiError extends Error {
  constructor(
    message: string,
    readonly response?: Reply,
    /** What went wrong underneath, when the message only says that the network failed. */
    readonly originMessage?: string,
  ) {
    super(message);
    this.name = 'ApiError';
  }
}
