/** Thrown by a validator if only a part of a field's value is invalid. `MarkedPart` shows the message there. */
export class PartError extends Error {
  constructor(
    message: string,
    readonly part: unknown,
  ) {
    super(message);
  }
}
