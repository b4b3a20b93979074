/**
 * The Tab key leads from the last field of a tab's page into the next page. Without `overflow`, browsers would scroll
 * there without changing the tab. Without `keyboardDismissMode`, changing the tab would take the focus from the field.
 */
export const pager = { style: { overflow: 'clip' as 'hidden' }, keyboardDismissMode: 'on-drag' } as const;
