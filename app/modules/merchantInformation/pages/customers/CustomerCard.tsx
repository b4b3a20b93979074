import { InfoCard } from '@/modules/component/InfoCard/InfoCard';
import { isEnterprise } from '@/modules/component/party/partyCodes';
import { signerTitle } from '@/modules/component/party/signerTitle';
import { menuOf } from '@/modules/component/screen/Action';
import type { RowPlace } from '@/modules/component/screen/RecordList';
import { rowActions } from './customerActions';
import { customerListTags, customerPlace, type CustomerRow } from './customerRecord';

interface CustomerCardProps extends RowPlace<CustomerRow> {
  customer: CustomerRow;
}

/** A customer in the list. */
export const CustomerCard = ({ customer, index, list }: CustomerCardProps) => (
  <InfoCard
    showAvatar={false}
    onPress={() => $navigate('CustomerDetails', { id: customer.id, index, flatListRef: list })}
    header={{
      ...signerTitle(customer),
      subTitle: [isEnterprise(customer.nature) && customer.enterpriseName, customerPlace(customer)]
        .filter(Boolean)
        .join('\n'),
      subTitleNumberOfLines: 3,
      label: customerListTags(customer),
      options: menuOf(rowActions(list), customer),
    }}
  />
);
