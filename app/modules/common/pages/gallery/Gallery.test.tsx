import { signedIn } from '@gateway/signedIn';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react-native';
import { PickerProvider } from '@/form/choosers/PickerProvider';
import { AddressSelectorProvider } from '@/form/regions/AddressSelectorProvider';
import { toastState } from '@/services/notices/toast';
import { renderWithProviders } from '@tests/renderWithProviders';
import { advanceTime } from '@tests/openScreen';
import { sections } from './sections';

const Stack = createNativeStackNavigator();

/**
 * What is pressed in some of the sections, one after the other, and a part of the toast that follows. □ means the
 * checkbox of that name.
 */
const walks: Record<string, [presses: string[], toast: string][]> = {
  详情与表单: [
    [['更多操作', '编辑'], '编辑临港新片区厂房'],
    [['保存'], '已保存临港新片区厂房'],
  ],
  弹窗: [
    [['提问', '删除'], '删除'],
    [['仅线下', '线下签约'], 'OFFLINE_SIGN'],
  ],
  面板: [[['popup', '转移负责人'], '转移负责人']],
  表单: [[['检查'], '客户名称信息未完善']],
  选择: [
    [['日期', '确定'], '"2024年03月05日"'],
    [['地区', '浙江省', '杭州市', '西湖区', '完成'], '"addressName":"浙江省杭州市西湖区"'],
    [['多个地区', '河北省', '□长安区', '确认'], '"name":"长安区"'],
    [['逐级选择', '□河北省', '河北省', '□石家庄市', '完成'], '唐山市'],
    [['操作', '拍照'], '"拍照"'],
    [['删除李四'], '不可删除原个人签订单的现场授权人'],
  ],
  设备分组: [[['全选', '提醒客户确认'], '提醒客户确认']],
  VyTitleBar: [[['更多操作', '分享'], '分享']],
  VySwipeable: [[['删除'], '删除']],
};

const find = (name: string) =>
  name.startsWith('□')
    ? screen.getAllByRole('checkbox', { name: name.slice(1) }).at(-1)!
    : (screen.queryAllByText(name).at(-1) ?? screen.getAllByLabelText(name).at(-1)!);

test.each(Object.entries(sections))(
  'the section %s renders, and the presses listed for it show the right toasts',
  async (name, Section) => {
    jest.useFakeTimers({ now: new Date(2024, 2, 5) });
    await signedIn();
    renderWithProviders(
      <PickerProvider>
        <AddressSelectorProvider>
          <NavigationContainer>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name={name} component={Section} />
            </Stack.Navigator>
          </NavigationContainer>
        </AddressSelectorProvider>
      </PickerProvider>,
    );
    await advanceTime(500);
    for (const [presses, toast] of walks[name] ?? []) {
      for (const press of presses) {
        fireEvent.press(find(press));
        await advanceTime(600);
      }
      expect(toastState.shown?.text).toContain(toast);
    }
  },
);
