import { ListPage } from '@/kit/screen/ListPage';
import { VisitCard } from './VisitCard';
import { visitKinds, type VisitType } from './visitKinds';

/** The tab of a customer, a merchant or a project that lists the visits there. */
export const VisitsOf = ({ type, id }: { type: VisitType; id: string }) => {
  const { list, target } = visitKinds[type];
  return (
    <ListPage
      focusRefresh
      load={list}
      query={{ [`${target}Id`]: id }}
      card={visit => <VisitCard cardType="details" cardName={type} dataSource={visit} />}
    />
  );
};
