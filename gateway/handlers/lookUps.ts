import type { Area } from '../Area';
import { businessDictionaries, dictionary, sharedDictionaries } from '../model/dictionaries';

interface DictQuery {
  dictType: string;
}

/** What pickers and filters offer: dictionaries. */
export const lookUps: Area = {
  title: '字典',
  handlers: {
    'common.getDictList': (_call, { dictType }: DictQuery) => dictionary(businessDictionaries, dictType),
    'common.getThirdPartyDictList': (_call, { dictType }: DictQuery) =>
      dictionary(sharedDictionaries, dictType),
  },
};
