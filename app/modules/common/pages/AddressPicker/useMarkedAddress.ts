import { useCallback, useEffect, useRef, useState } from 'react';
import { messageOf } from '@/api/messageOf';
import { getAmapGeolocation } from '@/services/places/location';
import { type MapAddress, transferAddressResultFromRegeo } from '@/services/places/MapAddress';
import { getRegeo, type Point } from '@/services/places/mapServices';
import { toPosition } from '@/VyComponent/base/VyMap/toPosition';
import type { VyMapHandle } from '@/VyComponent/base/VyMap/VyMap';
import type { MapCity, DefaultAddress, PickedAddress } from './PickedAddress';

async function addressOf(point: Point): Promise<MapAddress | undefined> {
  const regeo = await getRegeo(point);
  return regeo.adcode ? transferAddressResultFromRegeo(point, regeo) : undefined;
}

interface Marking {
  /** Also changes the city to search in to that of the point. Otherwise it is only filled in if missing. */
  isCityOfPoint?: boolean;
  lookUp?: Promise<PickedAddress | undefined>;
}

/** The marked point of the map, the address there, and the city to search in. */
export function useMarkedAddress(given: DefaultAddress = {}) {
  const map = useRef<VyMapHandle>(null);
  const point = useRef<Point>(undefined);
  /** Always belongs to the marked point, so that the user can't confirm the address of another one. */
  const address = useRef<Promise<PickedAddress | undefined>>(Promise.resolve(undefined));
  const [text, setText] = useState('');
  const [city, setCity] = useState<MapCity>({
    name: given.cityName ?? given.city,
    code: given.cityCode ?? given.code,
  });
  const [isLocating, setIsLocating] = useState(false);
  /** Pending while the phone is being located, until something else is marked. */
  const locating = useRef<Promise<boolean>>(undefined);
  const [located, setLocated] = useState<MapCity>({ name: '北京市', code: '110000' });

  const mark = useCallback(
    async (next: Point, { isCityOfPoint = false, lookUp = addressOf(next) }: Marking = {}) => {
      const own = lookUp.catch(error => $warn('[AddressPicker]', error) as undefined);
      address.current = own;
      point.current = next;
      locating.current = undefined;
      setText('');
      map.current?.locationChange(next);
      const found = await own;
      // Another point may have been marked by now.
      if (!found || address.current !== own) return;
      setText(found.addressTitle ?? '');
      const { cityName: name, districtCode: code } = found;
      setCity(shown => (name && (isCityOfPoint || !shown.name) ? { name, code } : shown));
    },
    [],
  );

  /** Marks the phone's position, unless the user marks something else meanwhile. Resolves with whether it did. */
  const locate = useCallback((): Promise<boolean> => {
    const before = point.current;
    const markPhone = async () => {
      setIsLocating(true);
      try {
        const position = await getAmapGeolocation();
        const found = position && (await addressOf(position));
        if (!position || point.current !== before) return false;
        void mark(position, { isCityOfPoint: true, lookUp: Promise.resolve(found) });
        return true;
      } catch (error) {
        $toast(messageOf(error));
        return false;
      } finally {
        setIsLocating(false);
      }
    };
    return (locating.current = markPhone());
  }, [mark]);

  /** The address that 确认 returns. While the phone is being located, this waits for its position. */
  const chosen = async () => {
    await locating.current;
    return address.current;
  };

  const opening = useRef(given);
  useEffect(() => {
    const { lat, lng } = opening.current;
    const start = toPosition({ latitude: lat, longitude: lng });
    if (!start) return void locate();
    const lookUp = addressOf(start).catch(() => undefined);
    void mark(start, { isCityOfPoint: true, lookUp: lookUp.then(found => found ?? opening.current) });
  }, [locate, mark]);

  /** The map keeps reporting the phone's position. The first one sets the user's city, and is marked if nothing is. */
  const isLocated = useRef(false);
  const onLocation = (position: Point) => {
    if (isLocated.current) return;
    isLocated.current = true;
    const lookUp = addressOf(position);
    if (!point.current) void mark(position, { isCityOfPoint: true, lookUp });
    lookUp.then(
      found => {
        if (!found) return;
        const { cityName, provinceCode, lat, lng } = found;
        setLocated({ name: cityName, code: String(provinceCode), lat, lng });
      },
      () => undefined,
    );
  };

  const changeCity = (next: MapCity) => {
    setCity(next);
    const middle = toPosition({ latitude: next.lat || next.cityLat, longitude: next.lng || next.cityLng });
    if (middle) void mark(middle);
  };

  return { map, point, chosen, text, city, located, mark, locate, isLocating, onLocation, changeCity };
}
