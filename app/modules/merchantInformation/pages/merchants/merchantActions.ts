import { api } from '@/api/api';
import { addMerchantWarehouse } from '@/modules/component/device/addMerchantWarehouse';
import { QrCodeScene } from '@/modules/component/device/deviceLabel';
import type { Action } from '@/kit/screen/Action';
import { recordChanged } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { pickRegionBd } from '@/modules/component/staff/pickRegionBd';
import { pagePath } from '@/services/webPages/pageAddress';
import { Authority } from '@/stores/Authority';
import type { TitleBarOption } from '@/VyComponent/base/titleBar/BarContent';
import type { Merchant } from './Merchant';
import type { MerchantRow } from './merchantRecord';

const { merchant: codes, merchantCenter, merchantContract } = Authority;

type MerchantAction = Action<MerchantRow>;

export const newMerchantOptions: TitleBarOption[] = (
  [
    { name: '新建企业商户', property: 'ENTERPRISE' },
    { name: '新建个人商户', property: 'PERSONAL' },
  ] as const
).map(({ name, property }) => ({
  name,
  icon: 'bubble_add_customer',
  code: codes.add,
  onPress: () => $navigate('NewMerchant', { property }),
}));

/** Assigns the merchant to another BD. */
const reassign: MerchantAction = {
  name: '转派',
  icon: 'transfer_icon',
  code: codes.transfer,
  run: async ({ id }) => {
    const bd = await pickRegionBd('tenant');
    if (!bd) return;
    await runTask(async () => {
      await api.merchant.transfer({
        tenantIds: [id],
        merchantsBdId: bd.userId,
        merchantsBdName: bd.realName,
      });
      $toast('转派成功！');
      recordChanged(id);
    });
  },
};

const addContract: MerchantAction = {
  name: '添加新合同',
  icon: 'bubble_add_contract',
  code: merchantContract.addContract,
  run: ({ id, property, enterpriseRealNameAuth, canCreateContract }) =>
    canCreateContract
      ? $navigate('ContractForm', { type: 'tenantContract', tenantId: id, property, enterpriseRealNameAuth })
      : $toast('请完善商户信息'),
};

const edit = ({ id, property, enterpriseId }: MerchantRow, more?: object) =>
  $navigate('NewMerchant', { id, property, enterpriseId, ...more });

/** The actions in the details of a merchant. */
export const merchantActions: Action<Merchant>[] = [
  {
    name: '扫一扫',
    icon: 'bubble_qrcode_scanner',
    code: merchantCenter.device.qrcode,
    run: ({ id, name, contractSignerPhone, contractSignerName }) =>
      $navigate('QrCodeScanner', {
        merchantId: id,
        merchantName: name,
        contractSignerPhone,
        contractSignerName,
        scene: QrCodeScene.MERCHANT_CENTER_SCAN,
        enterType: 1,
      }),
  },
  {
    name: '添加仓库',
    icon: 'bubble_add_warehouse',
    code: codes.addWarehouse,
    run: merchant => addMerchantWarehouse({ ...merchant, merchantId: merchant.id }),
  },
  {
    name: '添加库存设备',
    icon: 'bubble_add_devices',
    code: merchantCenter.device.add,
    run: ({ id }) =>
      $push('MobileWebView', {
        title: '选择设备品类',
        uri: pagePath`/device/category-select?merchantId=${id}`,
        needGobackCallback: true,
      }),
  },
  { ...addContract, name: '添加合同' },
  { name: '编辑', code: codes.edit, bar: 'main', run: merchant => edit(merchant) },
  { ...reassign, bar: 'second' },
];

/** The actions of a row in the list. */
export const merchantRowActions: MerchantAction[] = [
  {
    name: '编辑',
    icon: 'new_option_icon_edit',
    code: codes.edit,
    run: merchant => edit(merchant, { from: 'list' }),
  },
  reassign,
  addContract,
];
