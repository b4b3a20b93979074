/**
 * The keyboard leads from a page's last field into the next page. Browsers would scroll there beneath the tabs, and
 * the tabs, once they follow, would take the focus from the field.
 */
export const pager = { style: { overflow: 'clip' as 'hidden' }, keyboardDismissMode: 'on-drag' } as const;
