import { DICT_TYPE, type DictKey, dictStore } from '@/stores/dictStore';

/**
 * Options from one of the server's dictionaries, for a picker or a filter:
 * `{ valueType: 'picker', ...dictionary('customerLevel') }`
 */
export const dictionary = (name: DictKey) => ({
  itemKey: 'name',
  itemValue: 'code',
  load: () => dictStore.getData(DICT_TYPE[name]),
});
