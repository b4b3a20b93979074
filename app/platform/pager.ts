/** How tabs keep their pages apart. */
export const pager = { style: undefined };
