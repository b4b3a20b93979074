import { DICT_TYPE, type DictKey, dictStore } from '@/stores/dictStore';

/** The options of a picker or a filter, from a list of the server's: `{ valueType: 'picker', ...dictionary('customerLevel') }`. */
export const dictionary = (name: DictKey) => ({
  itemKey: 'name',
  itemValue: 'code',
  load: () => dictStore.getData(DICT_TYPE[name]),
});
