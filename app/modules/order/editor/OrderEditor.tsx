import { View } from 'react-native';
import { LoadState } from '@/modules/component/screen/LoadState';
import { FormScreen } from '@/modules/component/screen/FormScreen';
import { useOpening } from '@/modules/component/screen/useOpening';
import { useRequest } from '@/modules/component/screen/useRequest';
import type { Saving } from '@/modules/component/screen/useSaving';
import type { Fields } from '@/form/fieldTypes';
import { TipBar } from '@/modules/component/display/TipBar';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { termsTabs } from '../details/termsTabs';
import { ORDER_SIDES, type OrderKind } from '../orderSides';
import type { OrderCreateParams, OrderDraft } from './OrderDraft';
import { orderFields } from './orderFields';
import { orderRequest, type OrderRequest, withoutFreight } from './orderRequest';
import { orderValues } from './orderValues';

interface OrderEditorProps<Reply> extends Pick<Saving<Fields, Reply, OrderRequest>, 'save' | 'onSaved'> {
  side: OrderKind;
  isChange: boolean;
  params: OrderCreateParams;
  load: () => Promise<OrderDraft>;
  /** Who signs with whom. */
  tip?: (draft: OrderDraft) => string;
  /** Asked before it is saved; false keeps the form open. */
  confirm?: (draft: OrderDraft) => Promise<boolean>;
}

/** An order that is made or changed: whom to ask for is entered, all else was agreed before and is shown. */
export const OrderEditor = <Reply,>(props: OrderEditorProps<Reply>) => (
  <Loading key={useOpening()} {...props} />
);

function Loading<Reply>({ load, ...editor }: OrderEditorProps<Reply>) {
  const request = useRequest(load);
  const { side, isChange } = editor;
  const title = `${isChange ? '修改' : '创建'}${ORDER_SIDES[side].word}订单`;
  if (request.data) return <Opened title={title} draft={request.data} {...editor} />;
  return (
    <View style={FILL}>
      <VyTitleBar title={title} />
      <LoadState request={request} />
    </View>
  );
}

const FILL = { flex: 1 };

function Opened<Reply>({
  title,
  draft,
  side,
  isChange,
  params,
  tip,
  confirm,
  ...saving
}: Omit<OrderEditorProps<Reply>, 'load'> & { title: string; draft: OrderDraft }) {
  const { terms } = draft;
  const { id, transferEnterpriseOrderData: transfer } = params;
  const costs = side === 'tenant' ? withoutFreight(terms.costs ?? [], terms.deliveryMethod) : terms.costs;
  const shown = termsTabs({ ...terms, costs }, side, transfer?.need);
  return (
    <FormScreen<Fields, object, Reply, OrderRequest>
      {...saving}
      title={title}
      // A joint venture's order has an id from the start.
      id={isChange || side === 'league' ? id : undefined}
      header={tip && <TipBar text={tip(draft)} />}
      load={() => Promise.resolve(orderValues(draft, params))}
      pages={[
        { title: '主体信息', fields: orderFields(draft, params) },
        ...shown.map(({ name, page }) => ({ title: name, page })),
      ]}
      request={values => orderRequest(draft, params, values)}
      confirm={confirm && (() => confirm(draft))}
      saveTitle={isChange ? '修改订单' : '创建订单'}
    />
  );
}
