import { act } from '@testing-library/react-native';
import { useImperativeHandle } from 'react';
import { CRM_HOME_URL } from '@/config/env';
import type { TalkingPageProps } from '@/platform/TalkingPage';
import { openScreen, openScreens, pass } from '@tests/openScreen';

const called = jest.fn();
let say: TalkingPageProps['onMessage'];
function MockPage({ ref, onMessage }: TalkingPageProps) {
  useImperativeHandle(ref, () => ({ call: called }));
  say = onMessage;
  return null;
}
jest.mock('@/platform/TalkingPage', () => ({
  TalkingPage: (props: TalkingPageProps) => MockPage(props),
}));

test('a page hears the back button, and closes its own screen only', async () => {
  await openScreen('DateTimePickerDemo');
  act(() => $navigate('CrmWebView', { uri: CRM_HOME_URL }));
  await pass(500);
  act(() => void window.dispatchEvent(new PopStateEvent('popstate')));
  expect(called.mock.calls).toEqual([['nativeGoBack']]);

  const goBack = async (from: string) => {
    act(() => say('{"action":"goBack"}', from));
    await pass(500);
    return openScreens();
  };
  expect(await goBack('https://example.org/')).toHaveLength(3);
  act(() => $push('DateTimePickerDemo'));
  for (let press = 0; press < 2; press++) {
    expect(await goBack(CRM_HOME_URL)).toEqual(['Start', 'DateTimePickerDemo', 'DateTimePickerDemo']);
  }
});
