import type { DeviceItemForm } from '@/modules/merchantInformation/pages/deviceModels/DeviceItem';
import type {
  DeviceModelBase,
  LeasePrice,
} from '@/modules/merchantInformation/pages/deviceModels/DeviceModel';
import { time } from '../../model/clock';
import { Records } from '../../model/Records';
import { samplePicture } from '../files/samplePicture';
import { deviceBrands } from '../referenceData/deviceBrands';
import { deviceCategories, parametersOf } from '../referenceData/deviceCategories';
import type { Warehouse } from '../warehouses/Warehouse';

/** A kind of machine that a merchant rents out: how many there are, where, and at what price. */
export interface DeviceModel extends DeviceModelBase {
  id: string;
  tenantId: string;
  categoryId: string;
  leaseMode: 'ALL' | 'DRY_LEASE' | 'WET_LEASE';
  provideFreight: boolean;
  counts: { storageId: string; totalCount: number; deviceCount: number }[];
  updateTime: string;
}

/** A single machine of a model. */
export interface DeviceItem extends DeviceItemForm {
  id: string;
}

const PRICES: LeasePrice[] = [
  { leaseMode: 'DRY_LEASE', monthCost: 21000, dayCost: 900, hourCost: 90 },
  { leaseMode: 'WET_LEASE', monthCost: 32000, momentCost: 1600 },
];

/** Two sample models in each warehouse. Machines that need no operator are offered as a dry lease (干租) only. */
export const deviceModelRecords = (warehouses: Warehouse[]) =>
  new Records<DeviceModel>(
    530001,
    warehouses.flatMap(({ id: storageId, merchantId: tenantId }, warehouseIndex) =>
      [0, 1].map((second): Omit<DeviceModel, 'id'> => {
        const top = deviceCategories[(2 * warehouseIndex + second) % deviceCategories.length]!;
        const category = top.subNode![0]!;
        return {
          tenantId,
          categoryId: category.id,
          params: parametersOf(category.id)
            .filter(({ keyParam }) => keyParam)
            .map(({ deviceParamId: paramId, name: paramName, deviceParamUnit: unit }, index) => ({
              paramId,
              paramName,
              // Only excavators have a second parameter, the size of the bucket.
              paramVal: index ? 0.2 : 6 + warehouseIndex,
              unit,
            })),
          quoteText: '含保险，不含燃油。',
          leaseMode: top.needMaster ? 'ALL' : 'DRY_LEASE',
          provideFreight: second === 0,
          ...(second === 0 && { freightPrice: 12, reductionMsg: '市区内免运费。' }),
          reductions:
            second === 0
              ? [
                  { dayNum: 30, reduction: 20 },
                  { dayNum: 90, reduction: 50 },
                ]
              : [],
          counts: [{ storageId, totalCount: 3 + warehouseIndex, deviceCount: 2 }],
          prices: PRICES.slice(0, top.needMaster ? 2 : 1),
          updateTime: time(-warehouseIndex),
        };
      }),
    ),
  );

/** One free machine of each model. */
export const deviceItemRecords = (models: DeviceModel[]) =>
  new Records<DeviceItem>(
    540001,
    models.map(({ id: deviceId, counts }, index) => {
      const { id: brandId, name: brand } = deviceBrands[index % deviceBrands.length]!;
      return {
        deviceId,
        deviceNo: `M${deviceId}-01`,
        deviceSelfNumber: `${index + 1}号机`,
        brand,
        brandId,
        deviceType: `T${60 + index}`,
        storageId: counts[0]!.storageId,
        madeTime: '2021-06-01',
        workHours: 1200 + index,
        licensePlateNumber: `沪B${20110 + index}`,
        message: '液压油管已更换',
        pictures: samplePicture(`${index + 1}号机`),
        state: 'NO_RENT',
      };
    }),
  );
