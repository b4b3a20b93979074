import { api } from '@/api/api';
import { isSearchable } from './isSearchable';
import { objectionTo } from './registry';

/** Whether our records already have an enterprise of that name. */
export async function isNameTaken(typed: string): Promise<boolean> {
  const name = typed.trim();
  return isSearchable(name) && (await objectionTo(api.enterprise.checkExists({ name }))) !== undefined;
}

export const NAME_IS_TAKEN = '该企业已存在，请勿重复添加！';
