import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Position } from '@/platform/phoneLocation';
import { events } from '@/services/events';
import { GEO } from '@/services/places/GEO';
import { getAmapGeolocation } from '@/services/places/location';
import { getPOI, type Poi } from '@/services/places/mapServices';
import { px2dp } from '@/VyComponent/base/metrics';
import { FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import type { FieldRowProps } from '../FieldRow';
import type { WidgetProps } from '../fields';

declare module '@/services/events' {
  interface AppEvents {
    /** The form is still locating the user, or has failed to. */
    location: 'wait' | 'error';
  }
}

/** The nearest known place, with the coordinates of the phone. */
export interface LocationValue extends Partial<Poi> {
  addressTitle?: string;
  lat?: number;
  lng?: number;
  latitude?: number;
  longitude?: number;
}

interface FormLocationProps extends WidgetProps<LocationValue>, Pick<FieldRowProps, 'viewRef' | 'error'> {
  editable?: boolean;
}

const UNDERWAY = { wait: '定位中，请稍后！', error: '定位失败，请重试！' };

async function nearestPlace(position: Position): Promise<LocationValue | undefined> {
  const [place] = await getPOI(position);
  const { latitude, longitude } = position;
  return place && { ...place, addressTitle: place.name, latitude, longitude, lat: latitude, lng: longitude };
}

const logged = (error: unknown) => void $warn('[FormLocation]', error);

/** A field that records where the user is. */
export function FormLocation({ value, editable = true, viewRef, error, onChange }: FormLocationProps) {
  const [status, setStatus] = useState<'complete' | keyof typeof UNDERWAY>('complete');
  const report = useRef(onChange);
  report.current = onChange;

  const locate = useCallback(async () => {
    setStatus('wait');
    events.emit('location', 'wait');
    const position = await getAmapGeolocation().catch(logged);
    if (!position) return setStatus('error');

    const place = await nearestPlace(position).catch(logged);
    if (!place) events.emit('location', 'error');
    report.current?.(place ?? {});
    setStatus(place ? 'complete' : 'error');
  }, []);

  useEffect(() => {
    if (editable) void locate();
  }, [editable, locate]);

  const { lat, lng, addressTitle, address } = value ?? {};
  return (
    <View ref={viewRef} collapsable={false} style={styles.ground}>
      <VyTouch
        disabled={!editable || status === 'wait'}
        style={styles.row}
        accessibilityLabel="所在位置"
        onPress={locate}
      >
        <VyImageView
          name="form_icon_location"
          accessibilityLabel="在地图中查看"
          onPress={lat && lng ? () => GEO({ lat, lng, addressTitle, address }) : undefined}
          style={styles.icon}
        />
        <View style={styles.place}>
          <VyText style={styles.text} numberOfLines={1} selectable={false}>
            {status === 'complete' ? addressTitle || address : UNDERWAY[status]}
          </VyText>
        </View>
      </VyTouch>
      {error}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: 'white' },
  row: {
    height: px2dp(40),
    paddingHorizontal: px2dp(16),
    flexDirection: 'row',
    alignItems: 'center',
    gap: px2dp(6),
  },
  icon: { width: px2dp(12), height: px2dp(12) },
  place: { flex: 1 },
  text: { fontSize: FontSize.fs_12 },
});
