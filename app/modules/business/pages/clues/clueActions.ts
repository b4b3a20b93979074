import { api } from '@/api/api';
import type { Action } from '@/kit/screen/Action';
import { reassign } from '@/modules/component/staff/reassign';
import { Authority } from '@/stores/Authority';
import { type ClueRecord, isPending } from './ClueRecord';

const codes = Authority.clue;

/**
 * The actions on a clue's page. Clues of channel partners can't be edited. Create the actions once per page: 转交
 * remembers which clues have been reassigned.
 */
export const clueActions = (isChannel: boolean): Action<ClueRecord>[] => [
  reassign(api.clue.deliver, api.clue.details, { code: codes.transfer }),
  {
    name: '编辑',
    icon: 'edit_icon',
    code: codes.edit,
    when: clue => !isChannel && isPending(clue),
    run: ({ id }) => $navigate('NewClue', { id, from: 'details' }),
  },
  {
    name: '转化商机',
    code: codes.edit,
    bar: 'main',
    when: isPending,
    run: ({ id }) => $replace('CreateBusiness', { clueId: id }),
  },
  {
    name: '无效线索',
    code: codes.transfer,
    bar: 'second',
    when: isPending,
    run: ({ id }) => $navigate('InvalidClue', { id }),
  },
];
