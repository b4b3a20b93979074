import { api } from '@/api/api';
import type { Fields } from '@/form/fieldTypes';

declare module '@/api/Calls' {
  interface Calls {
    'business.getDefeatList': (form: { optionalType: string }) => DefeatReason[];
  }
}

/** The reason why something, such as an opportunity, was given up. There are two levels of reasons. */
interface DefeatReason {
  id: string;
  defeatName: string;
  children?: DefeatReason[] | null;
}

/** The chosen reason, and the id of the one on the second level. */
export interface DefeatChoice {
  defeatId?: Partial<DefeatReason> | null;
  defeatSubId?: string | null;
}

/** Turns the chosen reason into the request, which takes only its id. */
export const reasonRequest = <Rest extends DefeatChoice>({ defeatId, ...rest }: Rest) => ({
  ...rest,
  // Null if the reason has no second level.
  defeatSubId: rest.defeatSubId ?? null,
  defeatId: defeatId?.id,
});

/**
 * Two pickers, for a reason and its second level, from the list that the server has for this `page`. `word` is what the
 * titles call a reason: "取消原因". `clears` names fields that explain the choice, and are emptied when it changes.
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
