import { useRef } from 'react';
import { api } from '@/api/api';
import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { Fields } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/FormStore';
import type { SuggestionPopup } from '@/form/texts/Suggestions';
import { useSuggestions } from '@/form/texts/useSuggestions';
import { TipBar } from '@/kit/display/TipBar';
import type { EnterpriseForm } from '@/modules/component/party/Enterprise';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';

declare module '@/api/Calls' {
  interface Calls {
    'enter.orderEnterApprove': (form: ApprovalRequest) => void;
    'enter.leagueOrderEnterApprove': (form: ApprovalRequest) => void;
    'enter.leagueEnterpriseAdd': (form: EnterpriseForm) => { id: string };
    'leagueOrder.pageByName': (query: PagedQuery & { name: string }) => PagedResult<NamedEnterprise>;
  }
}

interface ApprovalRequest {
  customerOrderId: string;
  enterpriseId: string;
  enterpriseName: string;
  estimateSignBackDate: string;
}

interface NamedEnterprise {
  /** Missing if the joint ventures' server suggests an enterprise that it hasn't stored yet. */
  id?: string;
  name?: string;
  legalPerson?: string;
  unifiedSocialCreditCode?: string;
}

interface ApprovalValues extends Pick<ApprovalRequest, 'estimateSignBackDate'> {
  /** The enterprise that was picked from the suggestions. */
  enterprise: NamedEnterprise;
}

interface OrderEnterApproveParams {
  id: string;
  /** The enterprise that takes over the order, if that has been decided already. */
  enterpriseInfo?: NamedEnterprise;
}

declare module '@/services/screens' {
  interface Screens {
    OrderEnterApprove: OrderEnterApproveParams;
    LeagueOrderEnterApprove: OrderEnterApproveParams;
  }
}

interface ApprovalKind {
  find: (name: string) => Promise<PagedResult<NamedEnterprise>>;
  /** Returns the id of the enterprise, which is stored on the server first if necessary. */
  idOf: (enterprise: NamedEnterprise) => Promise<string | undefined>;
  save: typeof api.enter.orderEnterApprove;
  /** The maximum number of suggestions. */
  count: number;
}

const ordinary: ApprovalKind = {
  find: (name: string) => api.enterprise.pageByName({ name }),
  idOf: ({ id }: NamedEnterprise) => Promise.resolve(id),
  save: api.enter.orderEnterApprove,
  count: 5,
};

const league: ApprovalKind = {
  find: (name: string) => api.leagueOrder.pageByName({ name }),
  idOf: async ({ id, name = '', legalPerson, unifiedSocialCreditCode }: NamedEnterprise) => {
    if (id) return id;
    // It may have been stored since it was picked: by another user, or by a request whose response was lost.
    const { records } = await api.leagueOrder.pageByName({ name });
    const known = records.find(
      other => other.id && other.name === name && other.unifiedSocialCreditCode === unifiedSocialCreditCode,
    );
    return (
      known?.id ?? (await api.enter.leagueEnterpriseAdd({ name, legalPerson, unifiedSocialCreditCode })).id
    );
  },
  save: api.enter.leagueOrderEnterApprove,
  count: 100,
};

const fieldsFor = (isKnown: boolean) =>
  ({
    enterpriseName: {
      title: '需转企业名称',
      valueType: 'searchInput',
      placeholder: '请输入需转企业名称',
      required: true,
      maxLength: 100,
      editable: !isKnown,
      // Once the text is changed, it is no longer the name of the picked enterprise.
      sets: () => ({ enterprise: null }),
    },
    estimateSignBackDate: {
      title: '企业预估签回时间',
      valueType: 'date',
      placeholder: '请选择企业预估签回时间',
      required: true,
    },
  }) satisfies Fields;

/** Requests an early entry: machines may enter before a person's order has been transferred to an enterprise. */
function EntryApproval({
  id,
  enterpriseInfo,
  kind,
}: Partial<OrderEnterApproveParams> & { kind: ApprovalKind }) {
  const form = useRef<FormHandle>(null!);
  const suggest = useSuggestions<NamedEnterprise>({
    text: ({ name = '' }) => name,
    onPick: enterprise => form.current.setData({ enterpriseName: enterprise.name, enterprise }),
    pause: 500,
    count: kind.count,
  });
  const suggestNames = (text: string, popup: Partial<SuggestionPopup>) =>
    void suggest(
      // A failure only means that there are no suggestions. Typing another letter tries again.
      text.length > 1 && (async () => (await kind.find(text).catch(() => undefined))?.records),
      popup,
    );

  return (
    <FormScreen
      title="发起进场审批"
      form={form}
      id={id}
      idKey="customerOrderId"
      load={() =>
        Promise.resolve(
          enterpriseInfo?.id ? { enterpriseName: enterpriseInfo.name, enterprise: enterpriseInfo } : {},
        )
      }
      fields={fieldsFor(!!enterpriseInfo?.id)}
      onChangeListener={{ enterpriseName: suggestNames }}
      request={({ enterprise, estimateSignBackDate }: Partial<ApprovalValues>) => {
        if (!enterprise) throw new Error('请选择需转企业名称');
        return { enterprise, estimateSignBackDate };
      }}
      save={async ({ enterprise: picked, ...request }: ApprovalRequest & ApprovalValues) => {
        const enterpriseId = await kind.idOf(picked);
        // With its id, a retry doesn't store the enterprise again.
        form.current.setData({ enterprise: { ...picked, id: enterpriseId } });
        await kind.save({ ...request, enterpriseId, enterpriseName: picked.name });
      }}
      saveTitle="发起审批"
      onSaved={() => {
        $toast('发起进场审批成功~!');
        $goBack();
      }}
    >
      <TipBar iconName="icon_tip_gray" text="个人转企业订单，需提供以上信息，通过审批才可发起进场。" />
    </FormScreen>
  );
}

export const OrderEnterApprove = () => (
  <EntryApproval {...useParams<'OrderEnterApprove'>()} kind={ordinary} />
);

export const LeagueOrderEnterApprove = () => (
  <EntryApproval {...useParams<'LeagueOrderEnterApprove'>()} kind={league} />
);
