import { openScreen } from '@tests/openScreen';
import { press } from '@tests/press';
import { standAt } from '@tests/standAt';

test('the map goes to a city of the list, and back to the one where the phone is', async () => {
  standAt({ latitude: 31.82, longitude: 117.23 });
  const onSelectChange = jest.fn();
  await openScreen('AddressPickerPage', { onSelectChange });
  await press('合肥市', '杭州市', '杭州市', '合肥市', '确认');
  expect(onSelectChange).toHaveBeenCalledWith(expect.objectContaining({ cityName: '合肥市' }));
});
