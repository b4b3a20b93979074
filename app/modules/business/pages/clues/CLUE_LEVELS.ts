/** How promising a clue is, from best to worst. */
export const CLUE_LEVELS = ['S', 'A', 'B', 'C'].map(level => ({ label: level, value: level }));
