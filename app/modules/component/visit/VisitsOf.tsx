import { ListPage } from '@/kit/screen/ListPage';
import { VisitCard } from './VisitCard';
import { visitKinds, type VisitType } from './visitKinds';

/** The page of a customer, a merchant or a project that lists the visits paid to them. */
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
