import { api } from '@/api/api';
import type { Clue } from '@/modules/component/clue/clue';
import { ClueCard } from '@/modules/component/clue/ClueCard';
import { optionFilter } from '@/kit/filters/optionFilter';
import { regionAndBd } from '@/modules/component/staff/regionAndBd';
import type { ListPageProps } from '@/kit/screen/ListPage';
import { CLUE_LEVELS } from './CLUE_LEVELS';

const CHANNEL_STATES = [
  { label: '待处理', value: 'PENDING' },
  { label: '跟进中', value: 'FOLLOWING_UP' },
  { label: '交易进行中', value: 'CONVERTED' },
  { label: '交易完成', value: 'COMPLETION' },
  { label: '战败', value: 'DEFEAT' },
  { label: '无效线索', value: 'INVALID' },
];

const common = { search: { key: 'customerName' }, totalTitle: '条线索信息' };

/** The clues that BDs have entered themselves. */
export const ownClues: ListPageProps<Clue> = {
  ...common,
  load: api.clue.list,
  filters: [regionAndBd('customer'), optionFilter('clueLevel', '线索分级', CLUE_LEVELS)],
  card: clue => <ClueCard item={clue} />,
};

/** The clues that came from channel partners. `status` is the state that the filter starts with. */
export const channelClues = (status?: string): ListPageProps<Clue> => ({
  ...common,
  load: api.clue.channelList,
  filters: [
    optionFilter('clueStatus', '线索状态', CHANNEL_STATES, {
      start: CHANNEL_STATES.find(({ value }) => value === status),
    }),
  ],
  card: clue => <ClueCard type="channel" item={clue} />,
});
