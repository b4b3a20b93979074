import { Fragment, type ReactNode } from 'react';

interface ListProps<Entry> {
  data?: readonly Entry[];
  renderItem: (row: { item: Entry }) => ReactNode;
}

/** A short list, drawn whole. */
export const List = <Entry,>({ data = [], renderItem }: ListProps<Entry>) =>
  data.map((item, index) => <Fragment key={index}>{renderItem({ item })}</Fragment>);
