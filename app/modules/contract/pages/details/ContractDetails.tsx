import { contractDate, hasFailed } from '@/modules/component/contract/contract';
import { FailureCause } from '@/modules/component/contract/FailureCause';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { RecordSections } from '@/kit/screen/RecordSections';
import { useParams } from '@/kit/screen/useParams';
import { px2dp } from '@/VyComponent/base/metrics';
import { contractActions } from './contractActions';
import type { ContractRecord, ContractView } from './ContractView';
import { customerContract } from './customerContract';
import { merchantContract } from './merchantContract';

interface ContractDetailsParams {
  id?: string;
  /** tenantContract or customerContract */
  type?: string;
  /** The reason for a rejection, taken from the list. It is shown if the contract itself has none. */
  failureCause?: string | null;
}

declare module '@/services/screens' {
  interface Screens {
    ContractDetails: ContractDetailsParams;
    CustomerContractDetails: ContractDetailsParams;
  }
}

const inCard = { marginHorizontal: px2dp(12) };

const detailsOf = <Rec extends ContractRecord>(view: ContractView<Rec>) => {
  const actions = contractActions(view);
  const tabs = (contract: Rec) => {
    const payment = view.payment(contract);
    return [
      { name: '主体信息', page: <RecordSections sections={view.parties(contract)} /> },
      ...(payment
        ? [{ name: '收款信息', page: <RecordSections labelWidth="150px" sections={[payment]} /> }]
        : []),
    ];
  };

  return function Details() {
    const { failureCause } = useParams<'ContractDetails'>();
    return (
      <DetailScreen
        title="合同详情"
        load={id => view.load({ id })}
        actions={actions}
        header={contract => {
          const [name, value] = contractDate(contract);
          return (
            <InfoCard
              showAvatar={false}
              horizontalLayout
              labelWidth="70px"
              header={{
                title: view.title(contract),
                titleNumberOfLines: 3,
                subTitle: view.code(contract),
                label: view.tags(contract),
              }}
              customTopContent={() =>
                hasFailed(contract) && (
                  <FailureCause cause={contract.failureCause || failureCause} style={inCard} />
                )
              }
              content={[{ name, value }]}
            />
          );
        }}
        tabs={tabs}
      />
    );
  };
};

export const CustomerContractDetails = detailsOf(customerContract);
const MerchantContractDetails = detailsOf(merchantContract);

export const ContractDetails = () =>
  useParams<'ContractDetails'>().type === 'customerContract' ? (
    <CustomerContractDetails />
  ) : (
    <MerchantContractDetails />
  );
