import { isPromptResult, type PromptResult } from '@/api/fetchFactory';
import type { FormValues } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import { TipBar } from '@/kit/display/TipBar';
import { isAuthorizationLetterAuth } from '@/modules/component/party/form/partyFields';
import { ask } from '@/kit/screen/ask';
import { BottomActionBar } from '@/kit/screen/BottomActionBar';
import { FormScreen } from '@/kit/screen/FormScreen';
import { recordAdded } from '@/kit/screen/recordChanges';
import { showSaved } from '@/kit/screen/showSaved';
import { useParams } from '@/kit/screen/useParams';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';
import type { ContractFormSide, ContractRequest } from './ContractFormSide';
import { customerSide } from './customerSide';
import { leaseSide } from './leaseSide';
import { merchantSide } from './merchantSide';
import { chosenSubject } from './subject';

interface ContractFormParams {
  /** tenantContract or customerContract */
  type?: string;
  /** The contract to change. */
  id?: string;
  /** The merchant or customer that a new contract is made with. */
  tenantId?: string;
  customerId?: string;
  /** ENTERPRISE or PERSONAL. `property` is about the merchant, `nature` about the customer. */
  property?: string;
  nature?: string;
  /** Our company, if it has been chosen before. */
  subjectId?: string;
  /** Some callers pass these two, but they aren't used: the server works them out by itself. */
  contractKind?: string;
  enterpriseRealNameAuth?: string;
}

declare module '@/services/screens' {
  interface Screens {
    ContractForm: ContractFormParams;
    CustomerContractForm: ContractFormParams;
  }
}

interface ContractFormScreenProps extends Pick<ContractFormParams, 'id' | 'type' | 'nature' | 'subjectId'> {
  side: ContractFormSide;
  /** The merchant or the customer. */
  partyId?: string;
}

/** The server refuses contracts with an enterprise whose data is out of date. Offers to open the enterprise. */
async function offerCorrection(text: string, enterpriseId?: string): Promise<void> {
  const isWanted = await ask({ text, confirm: enterpriseId ? '去修改' : '' });
  if (isWanted && enterpriseId) $replace('EnterpriseDetail', { id: enterpriseId });
}

function ContractFormScreen({ side, id, type, partyId = '', nature, subjectId }: ContractFormScreenProps) {
  const isNew = id === undefined;
  const loadNew = async () => {
    const [party, subject] = await Promise.all([side.loadParty(partyId), chosenSubject(subjectId)]);
    return { ...party, ...(subject && { [side.subject]: subject }) };
  };
  return (
    <FormScreen<Fields, FormValues, string | PromptResult | undefined, ContractRequest & { id: string }>
      title={`${isNew ? '新建' : '修改'}${side.name}`}
      id={id}
      load={() => (isNew ? loadNew() : side.loadContract(id))}
      pages={side.pages(nature)}
      footer={(save, values) => {
        const lack = side.missingData?.(values, nature);
        if (lack) {
          return (
            <>
              <TipBar text={lack} />
              <VyHomeIndicatorPlaceholder />
            </>
          );
        }
        const title = isAuthorizationLetterAuth(values.authType) ? '提交合同审核' : '提交签署';
        return <BottomActionBar title={title} onPress={() => save()} />;
      }}
      request={values => side.request(values, isNew)}
      save={isNew ? side.add : side.update}
      onSaved={async (reply, request) => {
        if (isPromptResult(reply)) {
          return offerCorrection(reply.value, await side.loadEnterpriseId(request).catch(() => undefined));
        }
        $toast(isNew ? '创建合同成功' : '修改合同成功');
        if (isNew) recordAdded(side.list);
        showSaved(side.details, { id: isNew ? reply : id, type });
      }}
    />
  );
}

export function ContractForm() {
  const { tenantId, customerId, property, ...contract } = useParams<'ContractForm'>();
  const isLease = contract.type === 'customerContract';
  return (
    <ContractFormScreen
      {...contract}
      side={isLease ? leaseSide : merchantSide}
      partyId={isLease ? customerId : tenantId}
      nature={property}
    />
  );
}

/** Callers that pass another type than customerContract want a sublet contract. Only the title differs. */
export function CustomerContractForm() {
  const { customerId, ...contract } = useParams<'CustomerContractForm'>();
  const side = contract.type === 'customerContract' ? customerSide : { ...customerSide, name: '转租合同' };
  return <ContractFormScreen {...contract} side={side} partyId={customerId} />;
}
