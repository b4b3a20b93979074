import type { Area } from '../../Area';
import { deviceCategories, heightWorkIds } from './deviceCategories';
import { businessDictionaries, dictionary, sharedDictionaries } from './dictionaries';
import { citiesByLetter, placeTree } from './places';

interface DictQuery {
  dictType: string;
}

/** What pickers and filters offer, whatever the feature. */
export const lookUps: Area = {
  title: '选项',
  handlers: {
    'common.getDictList': (_call, { dictType }: DictQuery) => dictionary(businessDictionaries, dictType),
    'common.getThirdPartyDictList': (_call, { dictType }: DictQuery) =>
      dictionary(sharedDictionaries, dictType),

    'common.getAreaTree': placeTree,
    'common.area.cityFirstLetterList': citiesByLetter,

    'merchantCenter.device.enableTree': () => deviceCategories,
    'business.getPreferentialDevicesCategoryId': () => heightWorkIds,

    'visit.visitMode': () => sharedDictionaries.VISIT_MODE,
    'visit.visitPurpose': () => sharedDictionaries.VISIT_CUSTOMER_OBJECTIVE,
  },
};
