import { type RefObject, useState } from 'react';
import { messageOf } from '@/api/messageOf';
import { latest } from '@/services/latest';
import { getPOI, type Poi, type Point } from '@/services/places/mapServices';

/** Searches for places near a point. An empty text finds all of them. */
export function usePlaceSearch(near: RefObject<Point | undefined>, otherwise: Point, startText = '') {
  const [isSearching, setIsSearching] = useState(false);
  const [text, setText] = useState(startText);
  const [places, setPlaces] = useState<Poi[]>([]);
  const [failure, setFailure] = useState('');
  const [begin] = useState(latest);
  const [beginTyping] = useState(latest);

  const show = (found: Poi[], problem = '') => {
    setPlaces(found);
    setFailure(problem);
  };
  const search = async (typed: string) => {
    setText(typed);
    beginTyping();
    const isNewest = begin();
    try {
      const found = await getPOI({ ...(near.current ?? otherwise), keyword: typed.trim() });
      if (isNewest()) show(found);
    } catch (error) {
      $warn('[AddressPicker]', error);
      // The results of the former text don't match this one.
      if (isNewest()) show([], messageOf(error));
    }
  };
  /** Cancels the search, and drops its error and late responses. Its results stay for when the user returns. */
  const cancelSearch = () => {
    begin();
    setText('');
    setFailure('');
  };
  /** Also drops the results, as the search moves to another place. */
  const clear = () => {
    cancelSearch();
    setPlaces([]);
  };
  /** Clears the search once `move` has reached another place, unless the user has typed something meanwhile. */
  const clearAfter = async (move: Promise<boolean>) => {
    begin();
    const isUntouched = beginTyping();
    if ((await move) && isUntouched()) clear();
  };

  return { isSearching, setIsSearching, text, cancelSearch, clear, clearAfter, places, failure, search };
}
