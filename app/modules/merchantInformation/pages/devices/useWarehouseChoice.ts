import { type RefObject, useEffect } from 'react';
import { api } from '@/api/api';
import type { FormHandle } from '@/form/FormStore';
import { addMerchantWarehouse } from '@/modules/component/device/addMerchantWarehouse';
import { ask } from '@/kit/screen/ask';
import { loadForNextStep } from '@/kit/screen/loadForNextStep';
import { useParams } from '@/kit/screen/useParams';
import { useRequest } from '@/kit/screen/useRequest';

/** Loads the merchant's warehouses for a new device, and preselects the first one. */
export function useWarehouseChoice(form: RefObject<FormHandle>) {
  const entry = useParams<'DeviceInfoEntry'>();
  const { id, merchantId } = entry;
  const list = () => api.merchantCenter.warehouse.list({ merchantId, page: 1, size: 999 });
  // The user may add a warehouse on another screen.
  const { data, refresh } = useRequest(id ? undefined : list, { refreshOnWindowFocus: true });

  const warehouses = data?.records;
  const first = warehouses?.[0];
  useEffect(() => {
    if (first && !form.current.getData().warehouseId) form.current.setData({ warehouseId: first.id });
  }, [first, form]);

  /** Offers to add a warehouse if there is none to choose from. */
  const addWarehouse = async () => {
    const known = await loadForNextStep(async () => {
      const found = warehouses ?? (await refresh())?.records;
      if (!found) throw new Error('仓库加载失败，请重试');
      return found;
    });
    if (known?.length !== 0) return;
    if (!(await ask({ title: '添加仓库', text: '您还未添加仓库，请先添加一个仓库' }))) return;
    addMerchantWarehouse(entry);
  };
  return { warehouses, addWarehouse };
}
