import { useRef } from 'react';
import { api } from '@/api/api';
import type { Fields } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/HeldValues';
import type { SuggestionPopup } from '@/form/texts/Suggestions';
import { useSuggestions } from '@/form/texts/useSuggestions';
import { TipBar } from '@/modules/component/display/TipBar';
import { FormScreen } from '@/modules/component/screen/FormScreen';
import { useParams } from '@/modules/component/screen/useParams';

interface NamedEnterprise {
  /** The joint ventures' server also finds those that it doesn't hold yet. */
  id?: string;
  name?: string;
  legalPerson?: string;
  unifiedSocialCreditCode?: string;
}

interface EntryToApprove {
  id: string;
  /** The enterprise that takes the order over already. */
  enterpriseInfo?: NamedEnterprise;
}

declare module '@/services/screens' {
  interface Screens {
    OrderEnterApprove: EntryToApprove;
    LeagueOrderEnterApprove: EntryToApprove;
  }
}

type Found = { records?: NamedEnterprise[] } | undefined;

const ordinary = {
  find: (name: string) => api.enterprise.pageByName<Found>({ name }),
  idOf: ({ id }: NamedEnterprise) => Promise.resolve(id),
  save: api.enter.orderEnterApprove,
  count: 5,
};

const league = {
  find: (name: string) => api.leagueOrder.pageByName<Found>({ name }),
  idOf: async ({ id, name, legalPerson, unifiedSocialCreditCode }: NamedEnterprise) =>
    id ??
    (await api.enter.leagueEnterpriseAdd<{ id: string }>({ name, legalPerson, unifiedSocialCreditCode })).id,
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
      // Another text is no longer the name of the one that was picked.
      sets: () => ({ enterprise: null }),
    },
    estimateSignBackDate: {
      title: '企业预估签回时间',
      valueType: 'date',
      placeholder: '请选择企业预估签回时间',
      required: true,
    },
  }) satisfies Fields;

/** Asks for machines to enter before the order of a person has become that of an enterprise. */
function EntryApproval({ id, enterpriseInfo, kind }: Partial<EntryToApprove> & { kind: typeof ordinary }) {
  const form = useRef<FormHandle>(null!);
  const suggest = useSuggestions<NamedEnterprise>({
    text: ({ name = '' }) => name,
    onPick: enterprise => form.current.setData({ enterpriseName: enterprise.name, enterprise }),
    pause: 500,
    count: kind.count,
  });
  const suggestNames = (text: string, popup: Partial<SuggestionPopup>) =>
    void suggest(
      // Without suggestions a name can't be picked; another letter asks again.
      text.length > 1 && (async () => (await kind.find(text).catch(() => undefined))?.records),
      popup,
    );

  return (
    <FormScreen<Fields, object, unknown>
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
      request={({ enterprise, estimateSignBackDate }) => {
        if (!enterprise) throw new Error('请选择需转企业名称');
        return { enterprise, estimateSignBackDate };
      }}
      save={async ({ enterprise, ...request }) => {
        const picked = enterprise as NamedEnterprise;
        const enterpriseId = await kind.idOf(picked);
        // Another try doesn't add it again.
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
