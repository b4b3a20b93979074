import { ListPage } from '@/kit/screen/ListPage';
import { ListScreen } from '@/kit/screen/ListScreen';
import { useParams } from '@/kit/screen/useParams';
import { visitKinds, visitTypes } from '@/modules/component/visit/visitKinds';
import { visitListPage } from './visitListPage';

declare module '@/services/screens' {
  interface Screens {
    VisitTabList: {
      /** The tab shown first, such as 客户拜访. */
      initialRouteName?: string;
    };
  }
}

const tabs = visitTypes.map(type => {
  const { name, codes } = visitKinds[type];
  return { name: `${name}拜访`, code: codes.list, page: <ListPage {...visitListPage(type)} /> };
});

const add = visitTypes.map(type => {
  const { name, codes } = visitKinds[type];
  return { name: `拜访${name}`, code: codes.add, onPress: () => $navigate('NewVisit', { type }) };
});

/** The visits of the field staff, with a tab for each kind. */
export const VisitTabList = () => (
  <ListScreen
    title="拜访记录"
    tabs={tabs}
    initialTab={useParams<'VisitTabList'>().initialRouteName}
    add={add}
  />
);
