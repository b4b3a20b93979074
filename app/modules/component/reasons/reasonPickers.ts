import { api } from '@/api/api';
import type { Fields } from '@/form/fieldTypes';

declare module '@/api/Calls' {
  interface Calls {
    'business.getDefeatList': (form: { optionalType: string }) => DefeatReason[];
  }
}

/** Why something was given up, in two levels. */
interface DefeatReason {
  id: string;
  defeatName: string;
  children?: DefeatReason[] | null;
}

export interface DefeatChoice {
  defeatId?: Partial<DefeatReason> | null;
  defeatSubId?: string | null;
}

/** What is sent of the chosen reason: its id. */
export const reasonRequest = <Rest extends DefeatChoice>({ defeatId, ...rest }: Rest) => ({
  ...rest,
  // Also where a reason has none.
  defeatSubId: rest.defeatSubId ?? null,
  defeatId: defeatId?.id,
});

/**
 * Picks a reason, and what is meant by it in particular, from the server's list for a page. `word` names the reasons:
 * "取消原因". `clears` are the fields that explain the choice, and don't outlive it.
 */
export function reasonPickers(
  { defeatId: reason }: DefeatChoice,
  { page, word, clears = [] }: { page: string; word: string; clears?: string[] },
) {
  const details = reason?.children ?? [];
  const named = { valueType: 'picker', itemKey: 'defeatName', itemValue: 'id', required: true } as const;
  const cleared = Object.fromEntries(clears.map(field => [field, null]));
  return {
    defeatId: {
      ...named,
      title: `一级${word}`,
      load: () => api.business.getDefeatList({ optionalType: page }),
      returnType: 'object' as const,
      sets: () => ({ defeatSubId: null, ...cleared }),
    },
    defeatSubId: {
      ...named,
      title: `二级${word}`,
      load: () => (reason ? Promise.resolve(details) : Promise.reject(new Error(`请先选择一级${word}`))),
      query: { of: reason?.id },
      hidden: !!reason && !details.length,
      sets: () => cleared,
    },
  } satisfies Fields;
}
