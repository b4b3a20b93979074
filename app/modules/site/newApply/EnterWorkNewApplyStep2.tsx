import { omit } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';
import { api } from '@/api/api';
import type { FormValues } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/FormStore';
import { TipText } from '@/kit/display/TipText';
import { FormScreen } from '@/kit/screen/FormScreen';
import { MissingParameter } from '@/kit/screen/MissingParameter';
import { recordAdded, recordChanged } from '@/kit/screen/recordChanges';
import { useParamsKey } from '@/kit/screen/useParamsKey';
import { useParams } from '@/kit/screen/useParams';
import { placeText, type SitePerson } from '@/modules/component/siteRecord/siteRows';
import { formatDate } from '@/services/dates';
import { userStore } from '@/stores/userStore';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { explainFreight } from '../carriers/explainFreight';
import { entryLimit } from '../entryLimit';
import type { DefaultFreight, EntryTerms, LeaguePreEnterApply } from '../records/NewEnterApply';
import { contactFields } from './contactFields';
import { dayHint } from './dayHint';
import { agreedFreight, freightHint, freightRules } from './freight';
import { leagueContacts } from './leagueContacts';
import { unitOfUse, isDry } from './lines';
import type { NewApplyStep1Data } from './NewApplyStep1Data';
import { FirstStepSummary } from './FirstStepSummary';
import { useContacts } from './useContacts';

interface NewApplyStep2Params {
  customerOrderId: string;
  step1Data: NewApplyStep1Data;
}

declare module '@/services/screens' {
  interface Screens {
    EnterWorkNewApplyStep2: NewApplyStep2Params;
    LeagueEnterWorkNewApplyStep2: NewApplyStep2Params;
  }
}

interface SecondStepKind {
  contacts: (chosen: NewApplyStep1Data) => Promise<SitePerson[]>;
  /** Loads the freight that was agreed in the order. */
  freight?: (chosen: NewApplyStep1Data) => Promise<DefaultFreight>;
  /** The first day that can be picked. */
  from?: () => string;
  save: (chosen: NewApplyStep1Data, terms: EntryTerms) => Promise<string | void>;
  onSaved: (reply: string | void, customerOrderId: string) => void;
}

const ordinary: SecondStepKind = {
  contacts: ({ customerOrderId }) => api.enter.firstContract({ customerOrderId }),
  freight: ({ customerOrderId, deliveryAddress, formDevicesListData }) =>
    api.enter.getDefaultLogisticsAmount({
      orderId: customerOrderId,
      deliveryAddress,
      deviceList: formDevicesListData.map(({ num, customerOrderDeviceId }) => ({
        num,
        orderDeviceId: customerOrderDeviceId,
      })),
    }),
  save: ({ customerOrderId, formDevicesListData }, terms) =>
    api.enter.addEnterApply({ customerOrderId, deviceList: formDevicesListData, ...terms }),
  onSaved: enterApplyId => {
    // The new application replaces both steps in the back stack.
    $pop();
    if (enterApplyId) $replace('EnterApplyDetail', { enterApplyId });
    else $goBack();
  },
};

const league: SecondStepKind = {
  contacts: ({ data }) => leagueContacts(data),
  from: () => formatDate(new Date()),
  save: ({ data, formDevicesListData }, terms) =>
    api.enter.leagueAddEnterApply({
      ...omit(data as LeaguePreEnterApply, ['contactsList', 'devices']),
      deviceList: formDevicesListData.map(line => ({ ...line, customerOrderDeviceName: line.deviceName })),
      ...terms,
    }),
  onSaved: (_reply, id) => $navigate('LeagueOrderDetails', { orderType: 'customer', id }),
};

const TITLE = '确认进场信息';

const hint = (text?: string) => text && (() => <TipText title={text} />);

const linesOf = ({ formDevicesListData }: NewApplyStep1Data) =>
  formDevicesListData.map(line => ({
    name: line.deviceName,
    amount: `${line.num}台x${line.unitValue ?? '-'}${unitOfUse(line)}`,
    tags: line.tags?.length ? line.tags : line.deviceLeasingTags,
    remarks: !!line.remarks && `设备交付备注：${line.remarks}`,
  }));

const ChosenMachines = () => {
  const { step1Data: chosen } = useParams<'EnterWorkNewApplyStep2'>();
  if (!chosen) return null;
  const { deliveryAddress, data } = chosen;
  return (
    <FirstStepSummary place={placeText(deliveryAddress)} order={data} word="进场" lines={linesOf(chosen)} />
  );
};

/** The second step of an entry application: who receives the machines, when they are needed, and the freight. */
function SecondStep({
  kind,
  customerOrderId,
  step1Data: chosen,
}: NewApplyStep2Params & { kind: SecondStepKind }) {
  const form = useRef<FormHandle>(null!);
  const contacts = useContacts(form, () => kind.contacts(chosen));
  const [freight, setFreight] = useState<DefaultFreight>();

  useEffect(() => {
    void userStore.getEnterLimitDate();
    const fillIn = form.current.expectData();
    const applyFreight = (reply: DefaultFreight) => {
      setFreight(reply);
      fillIn({ logisticsAmount: agreedFreight(reply)?.toString() });
    };
    // If the request fails, the user has to enter the freight.
    void kind.freight?.(chosen).then(applyFreight, () => undefined);
  }, [kind, chosen]);

  const { deliveryAddress, data, formDevicesListData } = chosen;
  const { dryEntryRuleTimeBefore, dryEntryRuleTimeAfter } = data.valuation ?? {};
  const fields = ({ preEntryTime }: FormValues) =>
    ({
      chosen: { valueType: 'custom', content: ChosenMachines },
      ...contactFields('现场接收人'),
      preEntryTime: {
        title: '预期进场时间',
        valueType: 'date',
        required: true,
        showTime: true,
        minuteInterval: 30,
        minDate: kind.from?.(),
        sets: entryLimit('preEntryTime'),
        footer: hint(
          formDevicesListData.some(isDry)
            ? dayHint('Entry', preEntryTime, dryEntryRuleTimeBefore, dryEntryRuleTimeAfter)
            : undefined,
        ),
      },
      logisticsAmount: {
        title: '往返运费',
        valueType: 'searchInput',
        required: true,
        rules: freightRules,
        itemViewTip: () => (
          <VyImageView
            name="help_circle"
            accessibilityLabel="往返运费说明"
            style={HELP}
            onPress={() => void explainFreight()}
          />
        ),
        footer: hint(kind.freight && freightHint(freight)),
      },
    }) satisfies Fields;

  return (
    <FormScreen
      title={TITLE}
      form={form}
      fields={fields}
      onChangeListener={contacts}
      save={(terms: EntryTerms) => kind.save(chosen, { ...terms, deliveryAddress })}
      saveTitle="提交"
      onSaved={reply => {
        $toast('提交成功！');
        recordAdded(api.enter.enterApplyList);
        recordChanged(customerOrderId);
        kind.onSaved(reply, customerOrderId);
      }}
    />
  );
}

function OpenedStep({ kind }: { kind: SecondStepKind }) {
  const key = useParamsKey();
  const { customerOrderId = '', step1Data } = useParams<'EnterWorkNewApplyStep2'>();
  if (!step1Data) return <MissingParameter title={TITLE} text="请先选择进场的订单和设备" />;
  return <SecondStep key={key} kind={kind} customerOrderId={customerOrderId} step1Data={step1Data} />;
}

export const EnterWorkNewApplyStep2 = () => <OpenedStep kind={ordinary} />;
export const LeagueEnterWorkNewApplyStep2 = () => <OpenedStep kind={league} />;

const HELP = { width: 18, height: 18, marginRight: 6 };
