import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { ChoiceRow } from '@/kit/choosing/ChoiceRow';
import { ChoosingScreen } from '@/kit/choosing/ChoosingScreen';
import { RecordList } from '@/kit/screen/RecordList';
import { useParams } from '@/kit/screen/useParams';
import { useRequest } from '@/kit/screen/useRequest';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { type MerchantDeviceSn, OTHER, recentNumbers, rememberNumber } from './deviceNumber';

declare module '@/services/screens' {
  interface Screens {
    DeviceNoList: {
      merchantId: string;
      /** The number chosen so far. */
      selectValue?: string;
      callback: (number: MerchantDeviceSn) => void;
    };
  }
}

/** Lets the user pick one of the merchant's device numbers. */
export function DeviceNoList() {
  const { merchantId = '', selectValue, callback } = useParams<'DeviceNoList'>();
  const [snSearch, setSearch] = useState('');
  const { data: recent = [] } = useRequest(() => recentNumbers(merchantId));

  const pick = (number: MerchantDeviceSn) => {
    $goBack();
    callback?.(number);
    rememberNumber(merchantId, number.deviceSnNo);
  };

  return (
    <ChoosingScreen title="搜索编号" placeholder="输入编号进行搜索" pause={500} onSearch={setSearch}>
      <VyText style={styles.heading}>最近选择</VyText>
      <View style={styles.recent}>
        {[OTHER, ...recent].map(text => {
          const isChosen = text === selectValue;
          return (
            <VyTouch
              key={text}
              accessibilityRole="button"
              aria-selected={isChosen}
              style={[styles.chip, isChosen && styles.chosen]}
              onPress={() => pick({ deviceSnNo: text, id: text })}
            >
              <VyText selectable={false} style={isChosen && styles.chosenText}>
                {text}
              </VyText>
            </VyTouch>
          );
        })}
      </View>
      <RecordList
        load={api.merchantCenter.device.snNoList}
        pageSize={20}
        query={{ merchantId, snSearch: snSearch || undefined }}
        card={number => (
          <ChoiceRow title={number.deviceSnNo || '-'} height={48} onPress={() => pick(number)} />
        )}
      />
    </ChoosingScreen>
  );
}

const styles = StyleSheet.create({
  heading: {
    marginHorizontal: px2dp(15),
    marginTop: px2dp(8),
    fontSize: FontSize.fs_12,
    color: color.text_tertiary,
  },
  recent: { flexDirection: 'row', flexWrap: 'wrap', gap: px2dp(8), padding: px2dp(15), paddingTop: px2dp(8) },
  chip: {
    paddingHorizontal: px2dp(12),
    paddingVertical: px2dp(6),
    borderWidth: 1,
    borderColor: color.line_tertiary,
    borderRadius: px2dp(4),
  },
  chosen: { borderColor: color.red, backgroundColor: '#FFF1EE' },
  chosenText: { color: color.red },
});
