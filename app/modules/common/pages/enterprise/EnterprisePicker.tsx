import { useState } from 'react';
import { api } from '@/api/api';
import { lineStyle } from '@/form/listStyles';
import { AddLink } from '@/kit/choosing/AddLink';
import { ChoosingScreen } from '@/kit/choosing/ChoosingScreen';
import { isSearchable } from '@/modules/component/enterprise/isSearchable';
import type { Enterprise } from '@/modules/component/party/Enterprise';
import { RecordList } from '@/kit/screen/RecordList';
import { useParams } from '@/kit/screen/useParams';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

declare module '@/services/screens' {
  interface Screens {
    EnterprisePicker: { onSelect: (enterprise: Enterprise) => void };
  }
}

/** Lets the user find an enterprise by its name, or add a new one. */
export function EnterprisePicker() {
  const { onSelect } = useParams<'EnterprisePicker'>();
  const [text, setText] = useState('');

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
      onSearch={setText}
    >
      <AddLink text="暂无所属企业，去" link="添加所属企业" onPress={add} />
      {isSearchable(text) && (
        <RecordList
          load={api.enterprise.pageByName}
          query={{ name: text }}
          ItemSeparatorComponent={null}
          card={enterprise => (
            <VyTouch style={[row, lineStyle.bottom]} onPress={() => choose(enterprise)}>
              <Highlighted name={enterprise.name} text={text} />
            </VyTouch>
          )}
        />
      )}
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
