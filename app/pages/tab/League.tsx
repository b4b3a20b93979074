import { EntryCard } from './home/EntryCard';
import { LEAGUE_ENTRIES } from './home/entryTiles';
import { HomeFrame } from './home/HomeFrame';

/** The home page of joint ventures (联营). */
export const League = () => (
  <HomeFrame>
    <EntryCard {...LEAGUE_ENTRIES} />
  </HomeFrame>
);
