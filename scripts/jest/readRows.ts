import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';

/** The rows of a card as a reader sees them: name and value. */
export const readRows = (rows: readonly InfoCardItem[]) =>
  rows
    .filter(({ visible = true }) => visible)
    .map(({ name = '', value, unit = '' }) => `${name} ${value == null ? '-' : `${value as string}${unit}`}`);
