import { type RefObject, useState } from 'react';
import { messageOf } from '@/api/messageOf';
import { latest } from '@/services/latest';
import { getPOI, type Poi, type Point } from '@/services/places/mapServices';

/** Places that match a text, or all places, near a point. */
export function usePlaceSearch(near: RefObject<Point | undefined>, otherwise: Point, startText = '') {
  const [isSearching, setIsSearching] = useState(false);
  const [text, setText] = useState(startText);
  const [places, setPlaces] = useState<Poi[]>([]);
  const [failure, setFailure] = useState('');
  const [begin] = useState(latest);

  const show = (found: Poi[], problem = '') => {
    setPlaces(found);
    setFailure(problem);
  };
  const search = async (typed: string) => {
    setText(typed);
    const isNewest = begin();
    try {
      const found = await getPOI({ ...(near.current ?? otherwise), keyword: typed.trim() });
      if (isNewest()) show(found);
    } catch (error) {
      $warn('[AddressPicker]', error);
      // What the former text had found is no answer to this one.
      if (isNewest()) show([], messageOf(error));
    }
  };
  /** What was found is there again with the next search, but neither a failure nor what comes late. */
  const cancelSearch = () => {
    begin();
    setText('');
    setFailure('');
  };
  /** What was found belongs to another place by now. */
  const clear = () => {
    cancelSearch();
    setPlaces([]);
  };
  /** Clears once that has led to another place, unless something else was typed meanwhile. */
  const clearAfter = async (move: Promise<boolean>) => {
    const isUntouched = begin();
    if ((await move) && isUntouched()) clear();
  };

  return { isSearching, setIsSearching, text, cancelSearch, clear, clearAfter, places, failure, search };
}
