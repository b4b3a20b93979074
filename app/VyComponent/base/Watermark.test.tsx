import { act, screen } from '@testing-library/react-native';
import { renderWithProviders } from '@tests/renderWithProviders';
import { runInAction } from 'mobx';
import { createRef } from 'react';
import { userStore } from '@/stores/userStore';
import { Watermark } from './Watermark';

test('a hidden watermark returns with the next screen, and stays when the user goes back', () => {
  const handle = createRef<{ show: () => void; hide: () => void }>();
  const open = (page: string) => act(() => runInAction(() => void (userStore.currentPage = page)));
  const isMarked = () => screen.queryAllByText(/陈志远/, { includeHiddenElements: true }).length > 0;
  runInAction(() => Object.assign(userStore.userInfo, { realName: '陈志远', mobile: '13800000001' }));
  renderWithProviders(<Watermark ref={handle} />);

  open('Order');
  act(() => handle.current?.hide());
  expect(isMarked()).toBe(false);
  for (const page of ['OrderDetails', 'Order']) {
    open(page);
    expect(isMarked()).toBe(true);
  }
  open('Login');
  expect(isMarked()).toBe(false);
});
