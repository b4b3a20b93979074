/** How promising a clue is, the best first. */
export const CLUE_LEVELS = ['S', 'A', 'B', 'C'].map(level => ({ label: level, value: level }));
