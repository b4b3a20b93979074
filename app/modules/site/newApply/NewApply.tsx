import { api } from '@/api/api';
import type { Fields } from '@/form/fieldTypes';
import { TipBar } from '@/kit/display/TipBar';
import { ask } from '@/kit/screen/ask';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';
import { SentenceText } from '@/kit/sentence/SentenceText';
import type { SiteAddress } from '@/modules/component/siteRecord/siteRows';
import type { MapAddress } from '@/services/places/MapAddress';
import { leaseQuestion, selectionTip, remainingMachines } from './leaseEnd';
import { LineHead } from './LineHead';
import { type RequestedLine, available, requestedLines, unitOfUse, isRequested } from './lines';
import type { NewApplyStep1Data, OrderLine, PreApply } from './NewApplyStep1Data';
import { leaguePlace, siteChoice, placeField } from './placeField';

interface NewApplyParams {
  customerOrderId: string;
  customerId?: string;
}

declare module '@/services/screens' {
  interface Screens {
    NewApply: NewApplyParams;
    LeagueNewApply: NewApplyParams;
  }
}

interface FirstStepKind {
  load: (query: { customerOrderId: string }) => Promise<PreApply>;
  storedAddress: (pre: PreApply) => SiteAddress | undefined;
  /** Converts a place from the map to what the server expects. */
  toAddress: (place: Partial<MapAddress>) => SiteAddress;
  isOffered: (line: OrderLine) => boolean;
  /** The limits and the default of the number of machines. */
  count: (line: OrderLine) => object;
  next: 'EnterWorkNewApplyStep2' | 'LeagueEnterWorkNewApplyStep2';
}

const ordinary: FirstStepKind = {
  load: api.enter.preEnterApply,
  storedAddress: ({ deliveryAddress }) => deliveryAddress,
  toAddress: place => place,
  isOffered: ({ num }) => !!num,
  count: ({ num }) => ({ min: 1, max: 10000, defaultValue: num }),
  next: 'EnterWorkNewApplyStep2',
};

/** In a joint venture, only a limited number of machines may still enter. */
const league: FirstStepKind = {
  load: api.enter.leaguePreEnterApply,
  storedAddress: ({ projectAddr }) => leaguePlace.fromServer(projectAddr),
  toAddress: leaguePlace.fromMap,
  isOffered: () => true,
  count: line => {
    const left = available(line);
    return {
      min: Math.min(left, 1),
      max: left,
      defaultValue: left,
      maxTipText: '该类型设备已全部进场',
      footer: () => <SentenceText isNote pieces={remainingMachines(line)} style={styles.note} />,
    };
  },
  next: 'LeagueEnterWorkNewApplyStep2',
};

const lineFields =
  ({ count }: FirstStepKind) =>
  ({ line }: Pick<RequestedLine, 'line'>) =>
    ({
      check: { valueType: 'custom', content: LineHead },
      num: {
        title: '本次申请进场',
        valueType: 'amountInput',
        required: true,
        unit: '台',
        numberType: 'integer',
        resetToDefaultValue: true,
        ...count(line),
      },
      unitValue: {
        title: '预计使用时长',
        valueType: 'amountInput',
        required: true,
        unit: unitOfUse(line),
        min: 0.5,
        max: 10000,
      },
      remarks: { title: '进场需求备注', valueType: 'textArea', maxLength: 100 },
    }) satisfies Fields;

interface StepValues extends Pick<NewApplyStep1Data, 'deliveryAddress' | 'data'> {
  devices: RequestedLine[];
}

/** The first step of an entry application: where machines are needed, which ones, how many and for how long. */
function FirstStep({ kind, customerOrderId = '' }: Partial<NewApplyParams> & { kind: FirstStepKind }) {
  const fields = {
    deliveryAddress: { ...placeField('用车地址', kind.toAddress), required: true },
    devices: { title: '进场设备', valueType: 'rows', fields: lineFields(kind) },
  } satisfies Fields;
  return (
    <FormScreen
      title="选择用车地址"
      load={() => kind.load({ customerOrderId })}
      header={pre => <TipBar text={<SentenceText pieces={selectionTip(pre)} />} />}
      fill={data => ({
        deliveryAddress: siteChoice(kind.storedAddress(data)),
        devices: data.devices
          .filter(kind.isOffered)
          .map(line => ({ line, num: available(line), unitValue: line.leasingDays || 1 })),
        data,
      })}
      fields={fields}
      canSave={({ devices = [] }: Partial<StepValues>) => devices.some(isRequested)}
      request={({ deliveryAddress, devices = [], data }: Partial<StepValues>) => ({
        customerOrderId,
        deliveryAddress,
        formDevicesListData: requestedLines(devices),
        data,
      })}
      confirm={async ({ data }) =>
        !data.expReminder ||
        ask({ title: <SentenceText pieces={leaseQuestion(data)} />, confirm: '继续进场' })
      }
      save={(step1Data: NewApplyStep1Data) => Promise.resolve(step1Data)}
      saveTitle="下一步"
      onSaved={step1Data => $navigate(kind.next, { customerOrderId, step1Data })}
    />
  );
}

export const NewApply = () => <FirstStep kind={ordinary} {...useParams<'NewApply'>()} />;

export const LeagueNewApply = () => <FirstStep kind={league} {...useParams<'LeagueNewApply'>()} />;

const styles = { note: { paddingHorizontal: 15, paddingBottom: 10 } };
