/** Whether the user has to explain the source, as it isn't listed. */
export const isOtherSource = (source?: unknown) => source === 'OTHERS';
