import { xor } from 'es-toolkit';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { api } from '@/api/api';
import { BottomActionBar } from '@/kit/screen/BottomActionBar';
import { ChoosingScreen } from '@/kit/choosing/ChoosingScreen';
import { TipBar } from '@/kit/display/TipBar';
import { RecordList } from '@/kit/screen/RecordList';
import { useParams } from '@/kit/screen/useParams';
import type { StaffMember } from '@/modules/component/staff/pickNewBd';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import type { VyFlatListHandle } from '@/VyComponent/base/VyFlatList';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { BdRow } from './BdRow';
import { MAX_ASSISTING_BDS } from './MAX_ASSISTING_BDS';

declare module '@/services/screens' {
  interface Screens {
    CustomerSelectAssistBd: {
      /** The BDs who assist already. They can't be deselected here. */
      bds: StaffMember[];
      setBds: (bds: StaffMember[]) => void;
      /** The customer's main BD, who isn't offered. */
      excludeUserId?: string;
    };
  }
}

/** Lets the user choose the sales BDs who assist with a customer. */
export const CustomerSelectAssistBd = observer(function CustomerSelectAssistBd() {
  const { bds = [], setBds, excludeUserId } = useParams<'CustomerSelectAssistBd'>({ bds: [] });
  const [list, setList] = useState<VyFlatListHandle<StaffMember> | null>(null);
  const [text, setText] = useState('');
  const [chosen, setChosen] = useState(() => bds.map(({ id }) => id));

  const isFound = ({ realName = '' }: StaffMember) => realName.includes(text);
  const staff = list?.getData() ?? [];
  const ticked = staff.filter(({ id }) => chosen.includes(id));
  const free = MAX_ASSISTING_BDS - ticked.length;

  const press = ({ id }: StaffMember) => {
    if (free < 1 && !chosen.includes(id)) return $toast('协同BD数量已达上限!');
    setChosen(current => xor(current, [id]));
  };
  const confirm = () => {
    setBds?.(ticked);
    $goBack();
  };

  return (
    <ChoosingScreen title="选择客户BD" placeholder="搜索客户BD" pause={0} onSearch={setText}>
      {staff.some(isFound) && <TipBar iconName="icon_info" text={`还可选择 ${free} 位客户BD`} />}
      <RecordList
        fRef={setList}
        // The endpoint has no pagination: it returns all BDs at once.
        load={() => api.common.getUserByRole({ roleCode: 'SALES_BD', excludeUserId })}
        filter={isFound}
        emptyIcon="new_empty"
        emptyLabel="暂无客户BD"
        style={styles.list}
        card={bd => {
          const isSet = bds.some(({ id }) => id === bd.id);
          return (
            <VyTouch
              accessibilityRole="checkbox"
              aria-checked={chosen.includes(bd.id)}
              disabled={isSet}
              style={isSet && styles.set}
              onPress={() => press(bd)}
            >
              <BdRow bd={bd}>
                <VyImageView
                  name={chosen.includes(bd.id) ? 'new_check' : 'new_check_not'}
                  style={styles.icon}
                />
              </BdRow>
            </VyTouch>
          );
        }}
      />
      <BottomActionBar title="确认选择" disabled={ticked.length === 0} onPress={confirm} />
    </ChoosingScreen>
  );
});

const styles = StyleSheet.create({
  list: { paddingTop: px2dp(8), backgroundColor: color.bg_secondary },
  set: { opacity: 0.5 },
  icon: { width: px2dp(20), height: px2dp(20) },
});
