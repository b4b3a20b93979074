import { CONSTRUCTION_CONTENT_TYPE } from '@/config/enums/leaseEnums';
import { cityFilter } from '../../filters/cityFilter';
import { ListFilterBar } from '../../filters/ListFilterBar';
import { optionFilter } from '../../filters/optionFilter';
import { regionAndBd } from '../../filters/regionAndBd';
import { Sample } from '../Sample';

const filters = [
  regionAndBd('SALES'),
  cityFilter(),
  optionFilter('content', '施工内容', CONSTRUCTION_CONTENT_TYPE, { filterType: 'grid', column: 2 }),
];

/** With room under it for the panels. */
export const Filters = () => (
  <Sample name="ListFilterBar" wide style={{ minHeight: 460 }}>
    <ListFilterBar filters={filters} onChange={fields => $toast(JSON.stringify(fields))} />
  </Sample>
);
