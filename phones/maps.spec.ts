import { expect } from '@playwright/test';
import { test } from './journey';

test('a map begins at the place that is stored', async ({ turnOn, system }) => {
  test.skip(system === 'ios', 'Draws none without a key.');
  const phone = turnOn({
    'expo.getViewConfig': () => ({ validAttributes: { initialCameraPosition: true }, directEventTypes: {} }),
    // What the map is told before it has loaded is lost.
    'ExpoGaodeMapView.ViewPrototypes': { ExpoGaodeMapView: { moveCamera: () => Promise.resolve() } },
  });
  await phone.signIn();
  phone.app.$navigate('AddressPickerPage', { defaultAddress: { lat: 23.02, lng: 113.12 } });
  await phone.find('选择地图位置');
  const map = phone.screen.all.find(({ props }) => props.initialCameraPosition);
  expect(map?.props.initialCameraPosition).toMatchObject({ target: { latitude: 23.02, longitude: 113.12 } });
});
