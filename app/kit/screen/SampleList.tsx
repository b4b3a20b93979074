import { InfoCard } from '../InfoCard/InfoCard';
import { cityFilter } from '../filters/cityFilter';
import { ListPage } from './ListPage';

const TEXT = '…';
const rows = Array.from({ length: 8 }, (_, id) => ({ id }));
const load = (_query: { text?: string }) =>
  Promise.resolve({ records: rows, totalPages: 1, totalElements: rows.length });
const option = { name: TEXT, onPress: () => undefined };
const header = { title: TEXT, subTitle: TEXT, label: [{ name: TEXT }], options: [option] };

/**
 * A sample list with everything that lists usually have. `WarmUp` renders it unseen, so that the first real list opens
 * faster.
 */
export const SampleList = () => (
  <ListPage
    load={load}
    filters={[{ ...cityFilter(), name: TEXT }]}
    search={{ key: 'text', placeholder: TEXT }}
    totalTitle={TEXT}
    card={() => <InfoCard header={header} content={[{ name: TEXT, value: TEXT }]} onPress={option.onPress} />}
  />
);
