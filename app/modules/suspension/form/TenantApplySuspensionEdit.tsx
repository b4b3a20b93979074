import { pick } from 'es-toolkit';
import { useRef, useState } from 'react';
import { api } from '@/api/api';
import { type ActionType, SUSPENSION_TYPE, type SuspensionType } from '@/config/enums/suspensionEnums';
import type { FormValues } from '@/form/fields';
import type { FormHandle } from '@/form/FormStore';
import { recordAdded } from '@/kit/screen/recordChanges';
import { showSaved } from '@/kit/screen/showSaved';
import { remountOnNewParams } from '@/kit/screen/useParamsKey';
import { useParams } from '@/kit/screen/useParams';
import { listedDevices, idsOf, tickedText, type TenantSuspension } from '../Suspension';
import { confirmMerchant, matchesCustomerTerms } from './confirmMerchant';
import { SuspensionForm } from './SuspensionForm';
import { reasonFields, tickedField, timeFields } from './suspensionFields';

declare module '@/services/screens' {
  interface Screens {
    TenantApplySuspensionEdit: {
      id: string;
      type: SuspensionType;
      actionType: ActionType;
      customerSuspensionId: string;
    };
  }
}

const fieldsOf = (type: SuspensionType) => (values: FormValues) => {
  const { reasonType, ...reasons } = reasonFields(type);
  return {
    ...timeFields(type, values, true),
    reasonType: { ...reasonType, requiredTips: '请填写报停原因' },
    ...reasons,
    ...tickedField,
  };
};

const PREFILLED_FIELDS = [
  'beginTime',
  'endTime',
  'takeHandle',
  'reasonType',
  'reasonExplain',
  'repairReason',
  'repairRemark',
  'certificateFiles',
] as const;

interface Mode {
  lead: string;
  buttonTitle: string;
  load: typeof api.suspension.tenantDetail;
  /** A method, so that TypeScript accepts functions with narrower parameters. Only `RECREATE` returns an id. */
  save(request: FormValues): Promise<{ id: string } | void>;
}

const MODES: Record<ActionType, Mode> = {
  CREATE: {
    lead: '',
    buttonTitle: '确认提交',
    load: api.suspension.tenantDetail,
    save: api.suspension.tenantSubmit,
  },
  EDIT: {
    lead: '修改',
    buttonTitle: '提交',
    load: api.suspension.tenantDetail,
    save: api.suspension.tenantUpdate,
  },
  RECREATE: {
    lead: '申请',
    buttonTitle: '确认提交',
    load: api.suspension.tenantRenewDetail,
    save: api.suspension.tenantRenew,
  },
};

/** The suspension that a merchant is asked to agree to, on the customer's terms or on others. */
export const TenantApplySuspensionEdit = remountOnNewParams(function TenantApplySuspensionEdit() {
  const {
    id,
    type = 'SELF_REASON',
    actionType = 'CREATE',
    customerSuspensionId,
  } = useParams<'TenantApplySuspensionEdit'>({ type: SUSPENSION_TYPE, actionType: MODES });
  const form = useRef<FormHandle>(null);
  const [suspension, setSuspension] = useState<Omit<TenantSuspension, 'id'>>();
  const { lead, buttonTitle, load, save } = MODES[actionType];
  const own = idsOf(listedDevices(suspension?.devices, 'composeServiceDevices'));
  const isNew = actionType === 'RECREATE';
  return (
    <SuspensionForm
      form={form}
      type={type}
      title={lead + SUSPENSION_TYPE[type].label}
      id={isNew ? undefined : id}
      idKey="tenantSuspensionId"
      load={async () => {
        const loaded = await load({ id });
        // The form loads the suspension again before saving. The devices chosen by then have to stay.
        setSuspension(shown => shown ?? loaded);
        return loaded;
      }}
      fill={loaded => ({
        ...pick(loaded, PREFILLED_FIELDS),
        ticked: tickedText(listedDevices(loaded.devices, 'composeServiceDevices')),
      })}
      fields={fieldsOf(type)}
      groups={suspension && suspension.devices}
      listed="composeServiceDevices"
      own={own}
      start={own}
      moreFields={isNew ? { id, customerSuspensionId } : undefined}
      buttonTitle={buttonTitle}
      confirm={request =>
        confirmMerchant(
          actionType === 'EDIT',
          !!suspension && matchesCustomerTerms(suspension, request as never),
        )
      }
      save={save}
      onSaved={saved => {
        $toast('操作成功');
        if (!isNew) return $goBack();
        recordAdded(api.suspension.tenantPage);
        showSaved('TenantApplySuspensionDetail', { id: saved?.id ?? '' });
      }}
    />
  );
});
