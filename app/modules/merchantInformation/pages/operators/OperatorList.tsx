import { api } from '@/api/api';
import { OperatorCard } from '@/modules/component/operator/OperatorCard';
import { ListScreen } from '@/kit/screen/ListScreen';

declare module '@/services/screens' {
  interface Screens {
    OperatorList: undefined;
  }
}

const add = [{ name: '添加机手', onPress: () => $navigate('NewOperator') }];

/** The machine operators of all merchants. */
export const OperatorList = () => (
  <ListScreen
    title="机手管理"
    add={add}
    load={api.operator.list}
    search={{ key: 'operatorInfo', pause: 500 }}
    card={operator => (
      <OperatorCard dataSource={operator} onPress={() => $navigate('OperatorDetails', { id: operator.id })} />
    )}
  />
);
