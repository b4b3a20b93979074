/** No city begins with I, O, U or V. */
export const cityLetterIndex = ['热', ...'ABCDEFGHJKLMNPQRSTWXYZ'];
