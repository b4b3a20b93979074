import { area } from '../../Area';
import { deviceBrands } from './deviceBrands';
import { deviceCategories, heightWorkIds, parametersOf } from './deviceCategories';
import { businessDictionaries, dictionary, sharedDictionaries } from './dictionaries';
import { citiesByLetter, placeTree } from './places';

/** The choices of pickers and filters that several features use. */
export const referenceData = area({
  title: '选项',
  handlers: {
    'common.getDictList': (_call, { dictType }) => dictionary(businessDictionaries, dictType),
    'common.getThirdPartyDictList': (_call, { dictType }) => dictionary(sharedDictionaries, dictType),

    'common.getAreaTree': () => placeTree() ?? [],
    'common.area.cityFirstLetterList': citiesByLetter,

    'merchantCenter.device.enableTree': () => deviceCategories,
    'merchantCenter.device.enableBrandList': () => deviceBrands,
    'merchantCenter.device.deviceCategoryParamList': (_call, { id }) => parametersOf(id),
    'business.getPreferentialDevicesCategoryId': () => heightWorkIds,

    'visit.visitMode': () => sharedDictionaries.VISIT_MODE ?? {},
    'visit.visitPurpose': () => sharedDictionaries.VISIT_CUSTOMER_OBJECTIVE ?? {},
  },
});
