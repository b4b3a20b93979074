import { useState } from 'react';
import { ListPage } from '@/kit/screen/ListPage';
import { ListScreen } from '@/kit/screen/ListScreen';
import { useParams } from '@/kit/screen/useParams';
import { Authority } from '@/stores/Authority';
import { channelClues, ownClues } from './clueLists';

declare module '@/services/screens' {
  interface Screens {
    ClueTab:
      | {
          /** The tab that is shown first: by default the BDs' own clues. */
          pageCode?: 'ClueList' | 'ChannelClueList';
          /** Filters the clues of channel partners: PENDING are those that nobody has worked on. */
          status?: 'PENDING';
        }
      | undefined;
  }
}

const addClue = { name: '添加线索', code: Authority.clue.add, onPress: () => $navigate('NewClue') };

/** Lists all clues (线索): the BDs' own, and those of channel partners. */
export function ClueTab() {
  const { pageCode, status } = useParams<'ClueTab'>();
  const [tabs] = useState(() => [
    { name: '我的线索', page: <ListPage {...ownClues} /> },
    { name: '渠道线索', page: <ListPage {...channelClues(status === 'PENDING' ? status : undefined)} /> },
  ]);
  return (
    <ListScreen
      title="线索管理"
      tabs={tabs}
      initialTab={pageCode === 'ChannelClueList' ? '渠道线索' : undefined}
      add={[addClue]}
    />
  );
}
