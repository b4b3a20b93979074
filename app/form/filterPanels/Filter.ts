import { AddressFilter } from './AddressFilter';
import { GridFilter } from './GridFilter';
import { ListFilter } from './ListFilter';

/** The panels of the filter bar and of pickers. */
export const Filter = { List: ListFilter, Grid: GridFilter, Address: AddressFilter };
