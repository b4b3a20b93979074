import { renderHook, waitFor } from '@testing-library/react-native';
import { signedIn } from '@gateway/signedIn';
import { useDictListData } from './useDictListData';

test('stored lists are reused by later screens until one of them asks for a refresh', async () => {
  await signedIn();
  const codes = async (...args: Parameters<typeof useDictListData>) => {
    const { result } = renderHook(() => useDictListData(...args));
    await waitFor(() => expect(result.current.data).toBeDefined());
    return Object.keys(result.current.data!);
  };
  expect(await codes(['ENTERPRISE_TYPE', 'SALES_BD'])).toEqual(['ENTERPRISE_TYPE', 'SALES_BD']);
  expect(await codes(['BUILD_FIELD'])).toEqual(['ENTERPRISE_TYPE', 'SALES_BD']);
  expect(await codes(['BUILD_FIELD'], undefined, true)).toEqual(['BUILD_FIELD']);
});
