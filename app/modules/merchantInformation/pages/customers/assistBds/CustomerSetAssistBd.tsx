import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { BottomActionBar } from '@/kit/screen/BottomActionBar';
import { EmptyView } from '@/kit/display/EmptyView';
import { TipBar } from '@/kit/display/TipBar';
import { recordChanged } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { useParams } from '@/kit/screen/useParams';
import type { StaffMember } from '@/modules/component/staff/pickNewBd';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { BdRow } from './BdRow';
import { mergedBds } from './mergedBds';
import { MAX_ASSISTING_BDS } from './MAX_ASSISTING_BDS';

declare module '@/services/screens' {
  interface Screens {
    CustomerSetAssistBd: {
      customerId: string;
      /** The customer's main BD. */
      salesBdId?: string;
      cooperateBds?: StaffMember[];
    };
  }
}

/** Edits the list of BDs who assist a customer's main BD. */
export function CustomerSetAssistBd() {
  const { customerId = '', salesBdId, cooperateBds } = useParams<'CustomerSetAssistBd'>({ cooperateBds: [] });
  const [opened, setOpened] = useState(cooperateBds ?? []);
  const [bds, setBds] = useState(opened);
  const isFull = bds.length >= MAX_ASSISTING_BDS;

  const save = () =>
    runTask(async () => {
      // Colleagues may have changed the list meanwhile.
      const { cooperateBds: present = [] } = await api.customer.detailsNew({ id: customerId });
      const merged = mergedBds(opened, bds, present);
      if (merged.length === 0 || merged.length > MAX_ASSISTING_BDS) {
        setOpened(present);
        setBds(merged);
        return $toast('协同BD刚有变化，请核对后再保存');
      }
      const bdIds = merged.map(({ id }) => id);
      await api.customer.addCooperate({ bdIds, bdType: 2, customerId, type: 1 });
      recordChanged(customerId);
      $goBack();
    });

  return (
    <View style={styles.screen}>
      <VyTitleBar
        title="设置协同BD"
        rightComponent={
          <VyTouch
            disabled={isFull}
            onPress={() => $navigate('CustomerSelectAssistBd', { bds, setBds, excludeUserId: salesBdId })}
          >
            <VyText selectable={false} style={isFull && styles.off}>
              添加
            </VyText>
          </VyTouch>
        }
      />
      {bds.length > 0 ? (
        <>
          <TipBar iconName="icon_info" text={`最多可设置 ${MAX_ASSISTING_BDS} 名协同 BD`} />
          <ScrollView contentContainerStyle={styles.list}>
            {bds.map(bd => (
              <BdRow key={bd.id} bd={bd}>
                <VyImageView
                  name="new_del"
                  accessibilityLabel={`删除${bd.realName}`}
                  style={styles.icon}
                  onPress={() => setBds(bds.filter(({ id }) => id !== bd.id))}
                />
              </BdRow>
            ))}
          </ScrollView>
        </>
      ) : (
        <EmptyView iconName="new_empty" tip="暂无设置协同BD" style={styles.list}>
          <VyText style={styles.hint}>没有相关的数据，快去添加吧</VyText>
        </EmptyView>
      )}
      <BottomActionBar disabled={bds.length === 0} onPress={save} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.bg_secondary },
  off: { color: color.text_quaternary },
  list: { flexGrow: 1, paddingVertical: px2dp(8), gap: px2dp(8) },
  icon: { width: px2dp(20), height: px2dp(20) },
  hint: { marginTop: px2dp(4), color: color.text_tertiary },
});
