import { Fragment, type ReactNode } from 'react';

interface ListProps<Entry> {
  data?: readonly Entry[];
  renderItem: (row: { item: Entry }) => ReactNode;
}

/** Renders all entries at once, so it is for short lists only. */
export const List = <Entry,>({ data = [], renderItem }: ListProps<Entry>) =>
  data.map((item, index) => <Fragment key={index}>{renderItem({ item })}</Fragment>);
