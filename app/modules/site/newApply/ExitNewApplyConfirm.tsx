import { useRef } from 'react';
import { api } from '@/api/api';
import type { FormValues } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/FormStore';
import { SelectAllBar } from '@/modules/component/deviceGroups/SelectAllBar';
import { TipText } from '@/kit/display/TipText';
import { FormScreen } from '@/kit/screen/FormScreen';
import { MissingParameter } from '@/kit/screen/MissingParameter';
import { recordAdded, recordChanged } from '@/kit/screen/recordChanges';
import { useParamsKey } from '@/kit/screen/useParamsKey';
import { useParams } from '@/kit/screen/useParams';
import { placeText, type SitePerson } from '@/modules/component/siteRecord/siteRows';
import { formatDate } from '@/services/dates';
import type { LeagueExitPreApplyInfo, LeagueRentedItem, ExitPreApplyInfo } from '../records/NewExitApply';
import { contactFields } from './contactFields';
import { dayHint } from './dayHint';
import { exitTimes } from './exitTimes';
import { leagueContacts } from './leagueContacts';
import type { ExitNewApplyConfirmParams } from './ExitNewApplyConfirmParams';
import { isDry } from './lines';
import { FirstStepSummary } from './FirstStepSummary';
import { useContacts } from './useContacts';

declare module '@/services/screens' {
  interface Screens {
    ExitNewApplyConfirm: ExitNewApplyConfirmParams<ExitPreApplyInfo>;
    LeagueExitNewApplyConfirm: ExitNewApplyConfirmParams<LeagueExitPreApplyInfo>;
  }
}

type Terms = SitePerson & Record<string, string>;

interface SecondStepKind<Order> {
  /** The server's field names for the end of the lease, and for the time when the machines leave. */
  end: string;
  leave: string;
  /** Shows the fields of the contact above those of the times. */
  namesFirst?: boolean;
  /** The first day on which the lease may end. */
  from?: () => string;
  contacts: (leaving: ExitNewApplyConfirmParams<Order>) => Promise<SitePerson[]>;
  save: (leaving: ExitNewApplyConfirmParams<Order>, terms: Terms) => Promise<void>;
  order: 'OrderDetails' | 'LeagueOrderDetails';
}

const ordinary: SecondStepKind<ExitPreApplyInfo> = {
  end: 'preLeaseEndTime',
  leave: 'preLeaveTime',
  contacts: ({ customerOrderId }) => api.enter.firstContract({ customerOrderId }),
  save: ({ customerOrderId, deliveryAddress, devicesList }, terms) =>
    api.exit.exitApplyLaunch({
      ...(terms as Terms & { preLeaseEndTime: string; preLeaveTime: string }),
      customerOrderId,
      deliveryAddress,
      serviceDeviceIds: devicesList.flatMap(({ serviceDeviceIds = [] }) => serviceDeviceIds),
    }),
  order: 'OrderDetails',
};

const league: SecondStepKind<LeagueExitPreApplyInfo> = {
  end: 'releaseTime',
  leave: 'exitSiteTime',
  namesFirst: true,
  from: () => formatDate(new Date()),
  contacts: ({ orderData }) => leagueContacts(orderData),
  save: ({ customerOrderId, deliveryAddress, devicesList, orderData }, terms) =>
    api.exit.leagueExitApplyLaunch({
      ...(terms as Terms & { releaseTime: string; exitSiteTime: string }),
      customerOrderId,
      deliveryAddress,
      projectId: orderData.projectId,
      projectName: orderData.projectName,
      merchantId: orderData.merchantId,
      customerOrderDeviceRequirements: devicesList.map(({ item, count }) => ({
        ...(item as LeagueRentedItem),
        checked: true,
        count,
      })),
    }),
  order: 'LeagueOrderDetails',
};

const TITLE = '确认退场信息';

const ChosenMachines = () => {
  const { orderData = {}, deliveryAddress, devicesList = [] } = useParams<'ExitNewApplyConfirm'>();
  const lines = devicesList
    .filter(({ count }) => count > 0)
    .map(({ name, tags, count }) => ({ name, tags, amount: `${count} 台` }));
  return <FirstStepSummary place={placeText(deliveryAddress)} order={orderData} word="退场" lines={lines} />;
};

/** The second step of an exit application: when the machines leave the site, and who hands them over. */
function SecondStep<Order extends ExitPreApplyInfo | LeagueExitPreApplyInfo>({
  kind,
  leaving,
}: {
  kind: SecondStepKind<Order>;
  leaving: ExitNewApplyConfirmParams<Order>;
}) {
  const form = useRef<FormHandle>(null!);
  const contacts = useContacts(form, () => kind.contacts(leaving));
  const { customerOrderId, orderType = 'customer', orderData, devicesList, checkedNum } = leaving;
  const { dryExitRuleTimeBefore, dryExitRuleTimeAfter } = orderData.valuation ?? {};
  const { end, leave } = kind;
  const moves = exitTimes(end, leave);
  const time = { valueType: 'date', required: true, showTime: true, format: 'YYYY-MM-DD HH:mm' } as const;

  const fields = (values: FormValues): Fields => {
    const hint = devicesList.some(isDry)
      ? dayHint('Exit', values[end], dryExitRuleTimeBefore, dryExitRuleTimeAfter)
      : undefined;
    const chosen = { valueType: 'custom', content: ChosenMachines } as const;
    const names = contactFields('现场交接人');
    const times: Fields = {
      [end]: {
        ...time,
        title: '计划退租时间',
        minDate: kind.from?.(),
        sets: moves[end],
        footer: hint && (() => <TipText title={hint} />),
      },
      [leave]: {
        ...time,
        title: '计划离场时间',
        sets: moves[leave],
        footer: () => <TipText title="离场时间为设备可运输离场时间" />,
      },
    };
    return kind.namesFirst ? { chosen, ...names, ...times } : { chosen, ...times, ...names };
  };

  return (
    <FormScreen
      title={TITLE}
      form={form}
      fields={fields}
      onChangeListener={contacts}
      save={terms => kind.save(leaving, terms as Terms)}
      onSaved={() => {
        $toast('提交成功！');
        recordAdded(api.exit.exitApplyList);
        recordChanged(customerOrderId);
        $navigate(kind.order, { id: customerOrderId, orderType });
      }}
      footer={submit => (
        <SelectAllBar count={checkedNum} button={{ title: '发起退场', onPress: () => submit() }} />
      )}
    />
  );
}

function OpenedStep<Order extends ExitPreApplyInfo | LeagueExitPreApplyInfo>({
  kind,
}: {
  kind: SecondStepKind<Order>;
}) {
  const key = useParamsKey();
  const leaving = useParams<'ExitNewApplyConfirm'>() as ExitNewApplyConfirmParams<Order>;
  if (!leaving.orderData || !leaving.devicesList)
    return <MissingParameter title={TITLE} text="请先选择退场的订单和设备" />;
  return <SecondStep key={key} kind={kind} leaving={leaving} />;
}

export const ExitNewApplyConfirm = () => <OpenedStep kind={ordinary} />;
export const LeagueExitNewApplyConfirm = () => <OpenedStep kind={league} />;
