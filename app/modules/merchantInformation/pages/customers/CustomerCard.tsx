import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { isEnterprise } from '@/modules/component/party/partyCodes';
import { signerTitle } from '@/modules/component/party/signerTitle';
import { menuOf } from '@/kit/screen/Action';
import { rowActions } from './customerActions';
import { customerListTags, customerPlace, type CustomerRow } from './customerRecord';

export const CustomerCard = ({ customer }: { customer: CustomerRow }) => (
  <InfoCard
    showAvatar={false}
    onPress={() => $navigate('CustomerDetails', { id: customer.id })}
    header={{
      ...signerTitle(customer),
      subTitle: [isEnterprise(customer.nature) && customer.enterpriseName, customerPlace(customer)]
        .filter(Boolean)
        .join('\n'),
      subTitleNumberOfLines: 3,
      label: customerListTags(customer),
      options: menuOf(rowActions, customer),
    }}
  />
);
