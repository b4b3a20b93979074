import { useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { api } from '@/api/api';
import { messageOf } from '@/api/messageOf';
import { toList } from '@/api/normalizeReply';
import { useWindowSize } from '@/platform/window';
import type { Screens } from '@/services/screens';
import { LetterIndexedList, type LetterIndexedListHandle } from '../../base/letters/LetterIndexedList';
import { px2dp } from '../../base/metrics';
import { color, FontSize } from '../../base/theme';
import { VyImageView } from '../../base/VyImageView';
import { VyText } from '../../base/VyText';
import { VyTitleBar } from '../../base/VyTitleBar';
import { VyTouch } from '../../base/VyTouch';
import { cityLetterIndex } from './cityLetterIndex';
import { type CityItem, hotCities } from './hotCities';

declare module '@/api/Calls' {
  interface Calls {
    'common.area.cityFirstLetterList': () => CitySection[];
  }
}

declare module '@/services/screens' {
  interface Screens {
    VyCityPicker: {
      /** The city where the user is. */
      locationInfo?: CityItem;
      onCitySelectChange?: (city: CityItem) => void;
    };
  }
}

interface CitySection {
  prefix: string;
  list: CityItem[];
}

const SECTION = px2dp(46);
const CITY = px2dp(36);
/** The height of two titles, the located city and three rows of popular cities. */
const HEADER = px2dp(2 * 28 + 36 + 3 * 36);
/** The hit area of a city in the header, which ends where the next row begins. */
const HIT_AREA = { height: px2dp(36) };

const LETTER = 15;

/** Lets the user pick a city: the one they are in, a popular one, or any other by its first letter. */
export function VyCityPicker() {
  const { locationInfo = {}, onCitySelectChange } = (useRoute().params ?? {}) as Screens['VyCityPicker'];
  const [sections, setSections] = useState<CitySection[]>([]);
  const list = useRef<LetterIndexedListHandle>(null);
  const { height } = useWindowSize();
  const free = height - LETTER * cityLetterIndex.length;
  // In a low window, the letters need the whole height.
  const top = free > px2dp(150) ? free / 3 : 0;

  const load = useCallback(async () => {
    await api.common.area
      .cityFirstLetterList()
      .then(reply => setSections(toList(reply)))
      .catch(error => $toast(messageOf(error)));
    list.current?.endUpPullRefresh();
  }, []);
  useEffect(() => void load(), [load]);

  const choose = (city: CityItem) => {
    onCitySelectChange?.(city);
    $goBack();
  };

  const header = () => (
    <>
      <SectionTitle text="当前定位城市" style={styles.headTitle} />
      <VyTouch hitArea={HIT_AREA} style={[styles.cell, styles.located]} onPress={() => choose(locationInfo)}>
        <VyImageView name="nav_bar_location" style={styles.pin} />
        <VyText style={styles.locatedText} numberOfLines={1} selectable={false}>
          {locationInfo.name || '未知'}
        </VyText>
      </VyTouch>
      <SectionTitle text={hotCities.prefix} style={styles.headTitle} />
      <View style={styles.grid}>
        {hotCities.list.map(city => (
          <VyTouch key={city.code} hitArea={HIT_AREA} style={styles.cell} onPress={() => choose(city)}>
            <VyText selectable={false}>{city.name}</VyText>
          </VyTouch>
        ))}
      </View>
    </>
  );

  return (
    <View style={styles.screen}>
      <VyTitleBar title="选择城市" />
      <View style={styles.panel}>
        <LetterIndexedList
          ref={list}
          dataArray={sections.map(({ prefix, list }) => ({ prefix, items: toList<CityItem>(list) }))}
          indexArray={cityLetterIndex}
          Section_Height={SECTION}
          Index_Height={CITY}
          showHeader
          renderHeader={header}
          HeaderHeight={HEADER}
          renderSection={({ prefix }) => <SectionTitle text={prefix} />}
          renderItem={city => (
            <VyTouch style={styles.city} hitArea={false} onPress={() => choose(city)}>
              <VyText style={styles.cityText} selectable={false}>
                {city.name}
              </VyText>
            </VyTouch>
          )}
          UpPullRefresh={load}
          flatBoxStyle={[styles.letters, { top }]}
          ItemBoxStyle={styles.letterBox}
          showHeaderBoxStyle={styles.hot}
          showHeaderStyle={styles.cityText}
          letterStyle={styles.letter}
        />
      </View>
    </View>
  );
}

const SectionTitle = ({ text, style }: { text: string; style?: ViewStyle }) => (
  <View style={[styles.section, style]}>
    <VyText style={styles.sectionText} selectable={false}>
      {text}
    </VyText>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  panel: { flex: 1, paddingLeft: px2dp(8), backgroundColor: color.subsidiary_white },
  section: { height: px2dp(40), paddingLeft: px2dp(10), justifyContent: 'center' },
  headTitle: { height: px2dp(28) },
  sectionText: { fontSize: FontSize.fs_13, color: color.subsidiary_text },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingLeft: px2dp(4) },
  cell: {
    width: px2dp(96),
    // Keeps three cities in a row, even on a folded phone. The height of the header depends on that.
    maxWidth: '28%',
    height: px2dp(32),
    marginLeft: px2dp(14),
    marginBottom: px2dp(4),
    borderRadius: px2dp(5),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
  located: { marginLeft: px2dp(18), backgroundColor: color.primary },
  locatedText: { color: 'white' },
  pin: { width: 16, height: 18, marginRight: px2dp(8), tintColor: 'white' },
  city: {
    height: CITY,
    paddingLeft: px2dp(17),
    justifyContent: 'center',
    borderBottomWidth: px2dp(1),
    borderColor: color.subsidiary_white,
    backgroundColor: 'white',
  },
  cityText: { color: color.subsidiary_black },
  letters: { right: 5 },
  letterBox: { width: 20, height: LETTER },
  hot: { borderRadius: px2dp(6), backgroundColor: '#FFAB24' },
  letter: { color: color.indexColor },
});
