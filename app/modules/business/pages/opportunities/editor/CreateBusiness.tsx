import { useRef } from 'react';
import { api } from '@/api/api';
import type { FormValues } from '@/form/fields';
import { BottomActionBar } from '@/kit/screen/BottomActionBar';
import { FormScreen } from '@/kit/screen/FormScreen';
import { recordAdded, recordChanged } from '@/kit/screen/recordChanges';
import { showSaved } from '@/kit/screen/showSaved';
import { useParams } from '@/kit/screen/useParams';
import { opportunityBasics } from './opportunityBasics';
import { checkDraft } from './checkDraft';
import { costFields } from './costFields';
import { loadOpportunity } from './loadOpportunity';
import { deviceDemandFields } from './deviceDemandFields';
import { type CrmSource, type OpportunityForm, opportunityRequest } from './opportunityRequest';
import type { OpportunityValues } from './OpportunityValues';
import type { Catalogs } from './startingValues';
import { settlementFields } from './settlementFields';
import { valuationFields } from './valuationFields';

interface CreateBusinessParams {
  id?: string;
  /** Copies the opportunity with that id into a new one, in place of editing it. */
  isMoreOrder?: boolean;
  /** The enterprise that has taken over the order of a personal customer. The copy is made for the enterprise. */
  takenOverBy?: string;
  /** The clue to turn into an opportunity. `defaultInfoData` takes precedence over the clue's own data. */
  clueId?: string;
  defaultInfoData?: object;
  /** The customer of a new opportunity. */
  customerId?: string;
  crmParams?: CrmSource;
}

declare module '@/services/screens' {
  interface Screens {
    CreateBusiness: CreateBusinessParams | undefined;
  }
}

const isWithBd = (status?: string) => status === 'FOLLOWING_UP' || status === 'EXPIRED';

/** Submits an opportunity to the dispatcher. If the dispatcher already has it, it is only updated. */
const dispatch = (form: OpportunityForm) =>
  isWithBd(form.status) ? api.business.commitEdit(form) : api.business.edit(form);

/** The form for an opportunity with all its terms, which is saved as a draft or submitted to the dispatcher. */
export function CreateBusiness() {
  const params: CreateBusinessParams = useParams<'CreateBusiness'>();
  const { id, isMoreOrder = false, clueId, crmParams } = params;
  // A CRM lead without a customer has an empty `accountId`.
  const customerId = crmParams?.accountId || params.customerId;
  const isEdited = id !== undefined && !isMoreOrder;

  const title = clueId ? '转化商机' : isEdited ? '编辑商机' : '添加新商机';
  const catalogs = useRef<Catalogs>(undefined);
  // If the server returns no data for the given customer, the user can choose one.
  const isSettled = ({ record }: OpportunityValues) => !!customerId && !!record?.customerId;
  return (
    <FormScreen
      title={title}
      id={isEdited ? id : undefined}
      load={async () => {
        const values = await loadOpportunity({ ...params, customerId }, catalogs.current);
        catalogs.current = values as FormValues & Catalogs;
        return values;
      }}
      pages={[
        {
          title: '基本信息',
          fields: values => opportunityBasics(values, { customer: isSettled(values), project: isEdited }),
        },
        { title: '设备需求', fields: deviceDemandFields },
        { title: '费用分担', fields: costFields },
        { title: '计费约定', fields: valuationFields },
        { title: '其他条款', fields: settlementFields },
      ]}
      // A copy isn't linked to the CRM lead of the original.
      request={(values: OpportunityValues) => opportunityRequest(values, isMoreOrder ? {} : crmParams)}
      save={isEdited ? dispatch : api.business.commitAdd}
      footer={(save, { record }: OpportunityValues) => {
        const isOpen = !isEdited || isWithBd(record?.status);
        return (
          <BottomActionBar
            title={isOpen ? '提交调度' : '更新调度'}
            onPress={() => save()}
            subTitle={isEdited ? '更新' : '创建'}
            subOnPress={
              isOpen
                ? () => save({ check: checkDraft, save: isEdited ? api.business.edit : api.business.add })
                : undefined
            }
          />
        );
      }}
      onSaved={(saved: string | undefined) => {
        $toast('操作成功！');
        if (isEdited) return $navigate('BusinessDetail', { id });
        recordAdded(api.business.list);
        if (clueId) recordChanged(clueId);
        showSaved('BusinessDetail', { id: saved });
      }}
    />
  );
}
