import { type RefObject, useState } from 'react';
import { latest } from '@/services/latest';
import { getPOI, type Poi, type Point } from '@/services/places/mapServices';

/** Places that match a text, or all places, near a point. */
export function usePlaceSearch(near: RefObject<Point | undefined>, otherwise: Point, startText = '') {
  const [isSearching, setIsSearching] = useState(false);
  const [text, setText] = useState(startText);
  const [places, setPlaces] = useState<Poi[]>([]);
  const [begin] = useState(latest);

  const search = async (typed: string) => {
    setText(typed);
    const isNewest = begin();
    const found = await getPOI({ ...(near.current ?? otherwise), keyword: typed.trim() }).catch(
      error => $warn('[AddressPicker]', error) as undefined,
    );
    if (found && isNewest()) setPlaces(found);
  };

  /** What was found belongs to another place by now. */
  const clear = () => {
    begin();
    setText('');
    setPlaces([]);
  };

  return { isSearching, setIsSearching, text, places, search, clear };
}
