import { ListScreen } from '@/kit/screen/ListScreen';
import { ownClues } from './clueLists';

declare module '@/services/screens' {
  interface Screens {
    ClueList: undefined;
  }
}

/** Lists only the clues that BDs have entered, not those of channel partners. */
export const ClueList = () => <ListScreen title="我的线索" {...ownClues} />;
