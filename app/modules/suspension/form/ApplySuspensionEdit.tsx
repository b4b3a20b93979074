import { differenceBy, pick } from 'es-toolkit';
import { useRef, useState } from 'react';
import { api } from '@/api/api';
import { type ActionType, SUSPENSION_TYPE, type SuspensionType } from '@/config/enums/suspensionEnums';
import type { FormValues } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/FormStore';
import { askEither } from '@/kit/screen/ask';
import { recordAdded } from '@/kit/screen/recordChanges';
import { remountOnNewParams } from '@/kit/screen/useParamsKey';
import { useParams } from '@/kit/screen/useParams';
import { useRequest } from '@/kit/screen/useRequest';
import { useContactSuggestions } from '@/modules/component/signers/useContactSuggestions';
import { offerApproval } from '../details/offerApproval';
import {
  type CustomerSuspension,
  listedDevices,
  idsOf,
  type SuspensionDevice,
  tickedText,
} from '../Suspension';
import { SuspensionForm } from './SuspensionForm';
import { reasonFields, tickedField, timeFields } from './suspensionFields';

declare module '@/services/screens' {
  interface Screens {
    ApplySuspensionEdit: {
      /** The suspension to edit or to raise again. */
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

const REAPPLIED_FIELDS = [
  'beginTime',
  'endTime',
  'contactName',
  'contactPhone',
  'reasonType',
  'certificateFiles',
] as const;
const EDITED_FIELDS = [
  ...REAPPLIED_FIELDS,
  'takeHandle',
  'reasonExplain',
  'repairReason',
  'repairRemark',
] as const;

/** Asks before devices leave the suspension that can't be suspended any more, such as those returned meanwhile. */
async function confirmLoss(own: SuspensionDevice[], offered: SuspensionDevice[]): Promise<boolean> {
  const lost = differenceBy(own, offered, ({ serviceDeviceId }) => serviceDeviceId);
  if (!lost.length) return true;
  const numbers = lost.map(({ qrCode, serialNumber }) => serialNumber || qrCode || '-').join('、');
  const answer = await askEither({
    title: '请核对',
    text: `${lost.length}台设备已不可报停，提交后将从本次报停中移除：${numbers}`,
    confirm: '先不提交',
    cancel: '仍要提交',
  });
  return answer === false;
}

/** A customer's application for a suspension: a new one, an edited one, or one that is raised again. */
export const ApplySuspensionEdit = remountOnNewParams(function ApplySuspensionEdit() {
  const {
    id,
    type = 'SELF_REASON',
    customerOrderId,
    actionType = 'CREATE',
  } = useParams<'ApplySuspensionEdit'>({ type: SUSPENSION_TYPE });
  const isEdit = actionType === 'EDIT';
  const form = useRef<FormHandle>(null);
  const [former, setFormer] = useState<Pick<CustomerSuspension, 'devices'>>();
  const formerDevices = isEdit ? listedDevices(former?.devices, 'devices') : [];
  const own = isEdit ? idsOf(formerDevices) : undefined;
  const offered = useRequest(() =>
    api.suspension.rentingDeviceList({ customerOrderId, suspensionType: type }),
  );
  // Preloads the contacts, so that they can be suggested as soon as the user types.
  const loadContacts = () => api.enter.firstContract({ customerOrderId });
  const contacts = useRequest(loadContacts);
  const suggest = useContactSuggestions(
    async () => (contacts.data?.length ? contacts.data : loadContacts()),
    ({ firstContactsName, firstContactsPhone }) =>
      form.current?.setData({ contactName: firstContactsName, contactPhone: firstContactsPhone }),
  );

  const load = async () => {
    const suspension = await api.suspension.customerDetail({ id });
    // The form loads the suspension again before saving. The devices chosen by then have to stay.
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
      // A new application isn't prefilled.
      load={id && actionType !== 'CREATE' ? load : undefined}
      fill={suspension => ({
        ...pick(suspension, isEdit ? EDITED_FIELDS : REAPPLIED_FIELDS),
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
      moreFields={{ customerOrderId }}
      buttonTitle="提交"
      confirm={() => confirmLoss(formerDevices, listedDevices(offered.data, 'serviceDevices'))}
      save={isEdit ? api.suspension.customerUpdate : api.suspension.applySuspension}
      onSaved={async saved => {
        const savedId = saved?.id || (isEdit && id);
        const done = isEdit ? '客户报停修改成功' : '客户报停提交成功';
        if (!isEdit) recordAdded(api.suspension.customerPage);
        if (!savedId) {
          $toast(done);
          // For a new application, the screen where its type was chosen closes as well.
          return $pop(actionType === 'CREATE' ? 2 : 1);
        }
        if (isEdit) $goBack();
        else $replace('CustomerApplySuspensionDetail', { id: savedId });
        await offerApproval(savedId, done);
      }}
    />
  );
});

const LIMITS: Partial<Record<SuspensionType, string>> = {
  SPRING_FESTIVAL: '仅限除夕前进场的月租设备',
  REPAIR: '湿租短租设备不可申请维修报停',
};
