import { pick } from 'es-toolkit';
import { useRef, useState } from 'react';
import { api } from '@/api/api';
import { type ActionType, SUSPENSION_TYPE, type SuspensionType } from '@/config/enums/suspensionEnums';
import type { FormValues } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/FormStore';
import { recordAdded } from '@/kit/screen/recordChanges';
import { useOpening } from '@/kit/screen/useParamsKey';
import { useParams } from '@/kit/screen/useParams';
import { useRequest } from '@/kit/screen/useRequest';
import { useContactSuggestions } from '@/modules/component/signers/useContactSuggestions';
import { offerApproval } from '../details/offerApproval';
import { type CustomerSuspension, listedDevices, idsOf, tickedText } from '../Suspension';
import { SuspensionForm } from './SuspensionForm';
import { reasonFields, tickedField, timeFields } from './suspensionFields';

declare module '@/services/screens' {
  interface Screens {
    ApplySuspensionEdit: {
      /** Of the suspension that is changed or raised again. */
      id?: string;
      type: SuspensionType;
      customerOrderId: string;
      actionType?: ActionType;
    };
  }
}

const contactFields = {
  contactName: {
    title: '现场联系人',
    valueType: 'searchInput',
    required: true,
    maxLength: 10,
    placeholder: '请填写联系人姓名',
  },
  contactPhone: {
    title: '联系电话',
    valueType: 'searchInput',
    required: true,
    maxLength: 11,
    keyboardType: 'number-pad',
    rules: [{ type: 'phone' }],
    placeholder: '请填写手机号',
    footer: '交付BD可以看到，方便与联系人沟通处理报停事宜。',
    splitLine: true,
  },
} satisfies Fields;

const fieldsOf = (type: SuspensionType) => (values: FormValues) => ({
  ...timeFields(type, values, false),
  ...contactFields,
  ...reasonFields(type),
  ...tickedField,
});

const RENEWED = [
  'beginTime',
  'endTime',
  'contactName',
  'contactPhone',
  'reasonType',
  'certificateFiles',
] as const;
const CHANGED = [...RENEWED, 'takeHandle', 'reasonExplain', 'repairReason', 'repairRemark'] as const;

/** A customer asks for machines to rest: for the first time, otherwise, or once more. */
export const ApplySuspensionEdit = () => <Opened key={useOpening()} />;

function Opened() {
  const {
    id,
    type = 'SELF_REASON',
    customerOrderId,
    actionType = 'CREATE',
  } = useParams<'ApplySuspensionEdit'>({ type: SUSPENSION_TYPE });
  const isEdit = actionType === 'EDIT';
  const form = useRef<FormHandle>(null);
  const [former, setFormer] = useState<Pick<CustomerSuspension, 'devices'>>();
  const own = isEdit ? idsOf(listedDevices(former?.devices, 'devices')) : undefined;
  const offered = useRequest(() =>
    api.suspension.rentingDeviceList({ customerOrderId, suspensionType: type }),
  );
  // Ahead of time: they are there when the contact is entered.
  const loadContacts = () => api.enter.firstContract({ customerOrderId });
  const contacts = useRequest(loadContacts);
  const suggest = useContactSuggestions(
    async () => (contacts.data?.length ? contacts.data : loadContacts()),
    ({ firstContactsName, firstContactsPhone }) =>
      form.current?.setData({ contactName: firstContactsName, contactPhone: firstContactsPhone }),
  );

  const load = async () => {
    const suspension = await api.suspension.customerDetail({ id });
    // The form asks once more before it saves. What is chosen by then stays.
    setFormer(shown => shown ?? suspension);
    return suspension;
  };
  const { label } = SUSPENSION_TYPE[type];
  return (
    <SuspensionForm
      form={form}
      type={type}
      title={`${isEdit ? '修改' : '申请'}${label}`}
      id={isEdit ? id : undefined}
      // A first one takes nothing over.
      load={id && actionType !== 'CREATE' ? load : undefined}
      fill={suspension => ({
        ...pick(suspension, isEdit ? CHANGED : RENEWED),
        ticked: isEdit ? tickedText(listedDevices(suspension.devices, 'devices')) : undefined,
      })}
      fields={fieldsOf(type)}
      onChangeListener={{ contactName: suggest, contactPhone: suggest }}
      groups={offered.data}
      request={offered}
      listed="serviceDevices"
      own={own}
      start={own}
      limit={LIMITS[type]}
      along={{ customerOrderId }}
      buttonTitle="提交"
      save={isEdit ? api.suspension.customerUpdate : api.suspension.applySuspension}
      onSaved={async saved => {
        const savedId = saved?.id || (isEdit && id);
        const done = isEdit ? '客户报停修改成功' : '客户报停提交成功';
        if (!isEdit) recordAdded(api.suspension.customerPage);
        if (!savedId) {
          $toast(done);
          // A first one was begun by choosing its type.
          return $pop(actionType === 'CREATE' ? 2 : 1);
        }
        if (isEdit) $goBack();
        else $replace('CustomerApplySuspensionDetail', { id: savedId });
        await offerApproval(savedId, done);
      }}
    />
  );
}

const LIMITS: Partial<Record<SuspensionType, string>> = {
  SPRING_FESTIVAL: '仅限除夕前进场的月租设备',
  REPAIR: '湿租短租设备不可申请维修报停',
};
