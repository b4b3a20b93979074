import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';
import { BottomActionBar } from '@/kit/screen/BottomActionBar';
import { loadForNextStep } from '@/kit/screen/loadForNextStep';
import { useParams } from '@/kit/screen/useParams';
import { events } from '@/services/events';
import { textOrEmpty, type Poi } from '@/services/places/mapServices';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { toPosition } from '@/VyComponent/base/VyMap/toPosition';
import { VyMap } from '@/VyComponent/base/VyMap/VyMap';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import type { MapCity, DefaultAddress, PickedAddress } from './PickedAddress';
import { PlaceList } from './PlaceList';
import { SearchRow } from './SearchRow';
import { useMarkedAddress } from './useMarkedAddress';
import { usePlaceSearch } from './usePlaceSearch';

declare module '@/services/events' {
  interface AppEvents {
    /** Sent to the web page that opened the map. */
    H5_ADDRESS_SELECT_IN_CUSTOM_WEBVIEW: PickedAddress;
  }
}

declare module '@/services/screens' {
  interface Screens {
    AddressPickerPage: {
      defaultAddress?: DefaultAddress;
      onSelectChange?: (address: PickedAddress) => void;
    };
  }
}

const BEIJING = { latitude: 39.922294989490304, longitude: 116.40294643595817 };
const START = { target: BEIJING, zoom: 14 };

/** The coordinates of a search result, which has them as one text. */
const positionOf = ({ location }: Poi) => {
  const [longitude, latitude] = textOrEmpty(location).split(',');
  return toPosition({ latitude, longitude });
};

/** Lets the user mark a place on the map, and returns its address to the caller. */
export function AddressPickerPage() {
  const { defaultAddress, onSelectChange } = useParams<'AddressPickerPage'>();
  const { lat: latitude, lng: longitude } = defaultAddress ?? {};
  // An address without coordinates is ignored, as the map can't show it.
  const given = toPosition({ latitude, longitude }) && defaultAddress;
  const marked = useMarkedAddress(given);
  const search = usePlaceSearch(marked.point, BEIJING, given?.address);

  const leaveSearch = () => {
    Keyboard.dismiss();
    search.setIsSearching(false);
  };

  const markPlace = (place: Poi) => {
    const position = positionOf(place);
    if (position) void marked.mark(position);
    else $toast('获取经纬度失败');
    return !!position;
  };

  const pickCity = () =>
    $navigate('VyCityPicker', {
      locationInfo: marked.located,
      onCitySelectChange: (city: MapCity) => {
        search.clear();
        marked.changeCity(city);
      },
    });

  const confirm = async () => {
    const address = await loadForNextStep(async () => {
      const found = await marked.chosen();
      if (!found) throw new Error('没有获取到该位置的地址，请重新选择');
      return found;
    });
    if (!address) return;
    onSelectChange?.(address);
    events.emit('H5_ADDRESS_SELECT_IN_CUSTOM_WEBVIEW', address);
    $goBack();
  };

  return (
    <View style={styles.screen}>
      <VyTitleBar title="选择地图位置" />
      <SearchRow
        city={marked.city.name}
        onPressCity={pickCity}
        text={search.text}
        isSearching={search.isSearching}
        onFocus={() => search.setIsSearching(true)}
        onChange={search.search}
        onCancel={() => {
          search.cancelSearch();
          leaveSearch();
        }}
      />
      <View style={styles.area}>
        <View style={styles.map}>
          <VyMap
            ref={marked.map}
            initialCameraPosition={START}
            styles={styles.map}
            onPress={marked.mark}
            onLocation={marked.onLocation}
            currentAddressDesc={marked.text}
          />
          <View style={styles.locate}>
            {marked.isLocating ? (
              <ActivityIndicator color={color.red} accessibilityLabel="定位中" />
            ) : (
              <VyImageView
                name="icon_other_position"
                accessibilityLabel="定位"
                onPress={() => search.clearAfter(marked.locate())}
                style={styles.locateIcon}
              />
            )}
          </View>
        </View>
        <BottomActionBar title="确认" gradients={false} onPress={confirm} />
        {search.isSearching && (
          <PlaceList
            places={search.places}
            failure={search.failure}
            onRetry={() => search.search(search.text)}
            onPick={place => markPlace(place) && leaveSearch()}
            onShow={markPlace}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  area: { flex: 1 },
  map: { flex: 1 },
  locate: {
    position: 'absolute',
    right: 5,
    bottom: 5,
    width: px2dp(44),
    height: px2dp(44),
    borderRadius: px2dp(22),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
    boxShadow: '0 1px 6px rgba(0,0,0,0.25)',
  },
  locateIcon: { width: px2dp(26), height: px2dp(26) },
});
