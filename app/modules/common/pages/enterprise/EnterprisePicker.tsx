import { useState } from 'react';
import { FlatList } from 'react-native';
import { api } from '@/api/api';
import { lineStyle } from '@/form/listStyles';
import { AddInstead } from '@/modules/component/choosing/AddInstead';
import { ChoosingScreen } from '@/modules/component/choosing/ChoosingScreen';
import type { Enterprise } from '@/modules/component/party/Enterprise';
import { useParams } from '@/modules/component/screen/useParams';
import { latest } from '@/services/latest';
import { px2dp } from '@/VyComponent/base/metrics';
import { SlowSpinner } from '@/VyComponent/base/SlowSpinner';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { isSearchable } from './isSearchable';

declare module '@/services/screens' {
  interface Screens {
    EnterprisePicker: { onSelect: (enterprise: Enterprise) => void };
  }
}

const findEnterprises = async (name: string): Promise<Enterprise[]> => {
  if (!isSearchable(name)) return [];
  return (await api.enterprise.pageByName<{ records?: Enterprise[] }>({ name })).records ?? [];
};

/** An enterprise found by its name, or a new one. */
export function EnterprisePicker() {
  const { onSelect } = useParams<'EnterprisePicker'>();
  const [text, setText] = useState('');
  const [found, setFound] = useState<Enterprise[]>([]);
  const [isSearching, setSearching] = useState(false);
  const [begin] = useState(latest);

  const search = async (name: string) => {
    const isNewest = begin();
    setText(name);
    setSearching(true);
    // A search that fails leaves what was found before.
    const enterprises = await findEnterprises(name).catch(() => undefined);
    if (!isNewest()) return;
    setSearching(false);
    if (enterprises) setFound(enterprises);
  };
  const choose = (enterprise: Enterprise) => {
    onSelect?.(enterprise);
    $goBack();
  };
  const add = () =>
    $navigate('EnterpriseCreator', {
      onSuccess: (enterprise: Enterprise) => {
        $goBack();
        onSelect?.(enterprise);
      },
    });

  return (
    <ChoosingScreen
      title="选择所属企业"
      titleBar={{ leftIcon: 'icon_close_black' }}
      placeholder="可搜索所属企业名称"
      onSearch={search}
    >
      <AddInstead text="暂无所属企业，去" link="添加所属企业" onPress={add} />
      {isSearching && <SlowSpinner />}
      <FlatList
        data={found}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => (
          <VyTouch style={[row, lineStyle.bottom]} onPress={() => choose(item)}>
            <Highlighted name={item.name} text={text} />
          </VyTouch>
        )}
      />
    </ChoosingScreen>
  );
}

function Highlighted({ name, text }: { name: string; text: string }) {
  const start = text ? name.indexOf(text) : -1;
  if (start < 0) return <VyText selectable={false}>{name}</VyText>;
  const end = start + text.length;
  return (
    <VyText selectable={false}>
      {name.slice(0, start)}
      <VyText style={{ color: color.red }}>{name.slice(start, end)}</VyText>
      {name.slice(end)}
    </VyText>
  );
}

const row = { paddingHorizontal: px2dp(15), paddingVertical: px2dp(12) };
