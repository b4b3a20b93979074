import { api } from '@/api/api';
import { isSearchable } from './isSearchable';
import { objectionTo } from './registry';

/** Whether the operator's records already have an enterprise of that name. */
export const isNameTaken = async (name: string): Promise<boolean> =>
  isSearchable(name) && (await objectionTo(api.enterprise.checkExists({ name }))) !== undefined;

export const NAME_IS_TAKEN = '该企业已存在，请勿重复添加！';
