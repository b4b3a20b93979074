/** Why a part of a field's value may not stand: a validator throws it, and `MarkedPart` shows it there. */
export class PartError extends Error {
  constructor(
    message: string,
    readonly part: unknown,
  ) {
    super(message);
  }
}
