import { useRef } from 'react';
import { FormScreen, type PagesOfForm } from '@/kit/screen/FormScreen';
import type { Saving } from '@/kit/screen/useSaving';
import type { Fields } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/FormStore';
import { TipBar } from '@/kit/display/TipBar';
import { termsTabs } from '../details/termsTabs';
import { ORDER_SIDES, type OrderKind } from '../orderSides';
import type { OrderCreateParams, OrderDraft } from './OrderDraft';
import { orderFields } from './orderFields';
import { orderRequest, type OrderRequest, withoutFreight } from './orderRequest';
import { orderValues } from './orderValues';

interface OrderEditorProps<Reply> extends Pick<
  Saving<Fields, Reply, OrderRequest>,
  'save' | 'hasTakenEffect' | 'onSaved'
> {
  side: OrderKind;
  isChange: boolean;
  params: OrderCreateParams;
  load: () => Promise<OrderDraft>;
  /** Explains who signs with whom. */
  tip?: (draft: OrderDraft) => string;
  /** Called before the order is saved. false keeps the form open. */
  confirm?: (draft: OrderDraft) => Promise<boolean>;
}

/** The form for a new or changed order. Only the contacts can be edited, as everything else was agreed before. */
export function OrderEditor<Reply>({
  side,
  isChange,
  params,
  load,
  tip,
  confirm,
  ...saving
}: OrderEditorProps<Reply>) {
  const { id, transferEnterpriseOrderData: transfer } = params;
  const form = useRef<FormHandle>(null!);
  /** The data that the form was filled from, which the request needs as well. */
  const draft = () => form.current.getData().draft as OrderDraft;
  const pagesOf = (loaded: OrderDraft): PagesOfForm<OrderDraft> => {
    const { terms } = loaded;
    const costs = side === 'tenant' ? withoutFreight(terms.costs ?? [], terms.deliveryMethod) : terms.costs;
    return [
      { title: '主体信息', fields: orderFields(loaded, params) },
      ...termsTabs({ ...terms, costs }, side, transfer?.need).map(({ name, page }) => ({
        title: name,
        page,
      })),
    ];
  };
  return (
    <FormScreen<Fields, OrderDraft, Reply, OrderRequest>
      {...saving}
      title={`${isChange ? '修改' : '创建'}${ORDER_SIDES[side].word}订单`}
      // The order of a joint venture exists before this form completes it, so it already has an id.
      id={isChange || side === 'league' ? id : undefined}
      header={tip && (loaded => loaded && <TipBar text={tip(loaded)} />)}
      form={form}
      load={load}
      fill={loaded => ({ ...orderValues(loaded, params), draft: loaded })}
      pages={pagesOf}
      request={values => orderRequest(draft(), params, values)}
      confirm={confirm && (() => confirm(draft()))}
      saveTitle={isChange ? '修改订单' : '创建订单'}
    />
  );
}
