import { useState } from 'react';
import { api } from '@/api/api';
import { isSearchable } from './isSearchable';
import { objectionTo } from './registry';

/** Which names belong to enterprises that the operator knows already. An answer counts for the name it was asked for. */
export function useTakenNames() {
  const [taken, setTaken] = useState<readonly string[]>([]);
  return {
    isTaken: (name: unknown) => taken.includes(name as string),
    check: async (name: string): Promise<void> => {
      if (!isSearchable(name)) return;
      const objection = await objectionTo(api.enterprise.checkExists({ name })).catch(() => undefined);
      if (objection !== undefined) setTaken(held => [...held, name]);
    },
  };
}

export const NAME_IS_TAKEN = '该企业已存在，请勿重复添加！';
