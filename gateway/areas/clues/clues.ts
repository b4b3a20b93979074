import { Authority } from '@/stores/Authority';
import type { Area, Call } from '../../Area';
import type { Clue } from './Clue';
import { customerOf } from '../customers/customerRecord';
import { ofReadableCustomers } from '../customers/customerRights';
import { dictText } from '../lookUps/dictionaries';
import { findUser } from '../people/users';
import { requireCode, requireFields } from '../../refuse';

const clueRow = (call: Call) => (clue: Clue) => ({
  ...clue,
  customerName: customerOf(call, clue.customerId).name,
  creator: findUser({ id: clue.creatorId }).realName,
  salesBdName: findUser({ id: clue.salesBdId }).realName,
  clueStatusLabel: dictText('CLUE_STATUS', clue.clueStatus),
  isExpiration: clue.clueStatus === 'EXPIRED',
});

export const clues: Area = {
  title: '线索',
  handlers: {
    'clue.listById': (call, query: { id: string }) => {
      requireCode(call.user, Authority.menu.clue);
      requireFields(query, { id: '客户' });
      return ofReadableCustomers(call, call.model.clues.all, query.id).map(clueRow(call));
    },
  },
};
