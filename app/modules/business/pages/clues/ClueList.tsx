import { ListScreen } from '@/kit/screen/ListScreen';
import { ownClues } from './clueLists';

declare module '@/services/screens' {
  interface Screens {
    ClueList: undefined;
  }
}

/** The BDs' own clues, by themselves. */
export const ClueList = () => <ListScreen title="我的线索" {...ownClues} />;
