import { sumBy } from 'es-toolkit';
import { useRef } from 'react';
import { api } from '@/api/api';
import type { Fields } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/FormStore';
import { listSelection } from '@/kit/choosing/listSelection';
import { SelectAllBar } from '@/modules/component/deviceGroups/SelectAllBar';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';
import type { LeagueExitPreApplyInfo, LeagueRentedItem } from '../records/NewExitApply';
import { FieldWarnTip } from '../FieldWarnTip';
import type { SiteAddress } from '@/modules/component/siteRecord/siteRows';
import type { ExitNewApplyConfirmParams } from './ExitNewApplyConfirmParams';
import { LineHead } from './LineHead';
import { leaguePlace, siteChoice, placeField } from './placeField';

declare module '@/services/screens' {
  interface Screens {
    LeagueExitNewApply: { customerOrderId: string; orderType?: string };
  }
}

/** The form's values for machines of one model. */
interface LeavingItem {
  item: LeagueRentedItem;
  /** What their heading shows. */
  line: { deviceName: string; tags: string[] };
  check?: boolean;
  count: number;
}

interface Leaving {
  orderData: LeagueExitPreApplyInfo;
  deliveryAddress: SiteAddress;
  items: LeavingItem[];
}

function itemFields({ item, count }: Pick<LeavingItem, 'item' | 'count'>) {
  return {
    check: { valueType: 'custom', content: LineHead },
    count: {
      title: '本次申请退场',
      valueType: 'amountInput',
      required: true,
      unit: '台',
      numberType: 'integer',
      min: 1,
      max: item.maxCount,
      // After an invalid input, the field returns to the last valid count.
      defaultValue: count,
      resetToDefaultValue: true,
    },
  } satisfies Fields;
}

const fields = {
  deliveryAddress: {
    ...placeField('装车地址', leaguePlace.fromMap),
    required: true,
    footer: () => <FieldWarnTip text="请确认装车地址是否正确" />,
  },
  items: { valueType: 'rows', fields: itemFields },
} satisfies Fields;

/** The first step of a joint venture's exit application: how many machines of each model are to leave the site. */
export function LeagueExitNewApply() {
  const { customerOrderId = '', orderType } = useParams<'LeagueExitNewApply'>();
  const form = useRef<FormHandle>(null!);
  return (
    <FormScreen
      title="选择装车地址与设备"
      form={form}
      load={() => api.exit.leagueExitPreApplyInfo({ customerOrderId })}
      fill={orderData => ({
        deliveryAddress: siteChoice(orderData.projectAddr),
        items: (orderData.applyDevices ?? []).map(item => ({
          item,
          line: { deviceName: item.customerSellItemName || '-', tags: item.tags },
          count: 1,
        })),
        orderData,
      })}
      fields={fields}
      request={(values: Partial<Leaving>) => {
        const { deliveryAddress, items, orderData } = values as Leaving;
        const chosen = items.filter(({ check }) => check);
        return {
          customerOrderId,
          orderType,
          orderData,
          deliveryAddress,
          checkedNum: sumBy(chosen, ({ count }) => count),
          devicesList: chosen.map(({ item, line, count }) => ({
            name: line.deviceName,
            tags: item.tags,
            leasingModel: item.leasingModel,
            count,
            item,
          })),
        };
      }}
      save={(machines: ExitNewApplyConfirmParams<LeagueExitPreApplyInfo>) => Promise.resolve(machines)}
      onSaved={machines => $navigate('LeagueExitNewApplyConfirm', machines)}
      footer={(next, values) => {
        const items = (values.items ?? []) as LeavingItem[];
        const { chosen, checkboxFor } = listSelection(
          // The items have no ids, so they are identified by their index.
          { items, idOf: item => items.indexOf(item) },
          items.flatMap(({ check }, index) => (check ? index : [])),
          ticked =>
            form.current.setData({
              items: items.map((item, index) => ({ ...item, check: ticked.includes(index) })),
            }),
        );
        return (
          <SelectAllBar
            checkbox={checkboxFor(items)}
            count={sumBy(chosen, ({ count }) => count)}
            button={{ title: '下一步', disabled: !chosen.length, onPress: () => next() }}
          />
        );
      }}
    />
  );
}
