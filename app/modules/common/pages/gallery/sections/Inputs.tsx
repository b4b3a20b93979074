/*
 * Shows four variants of the text input and a selectable list. The inputs are left without a
 * change handler, and the search one puts its text in a toast. The list is driven from state: it
 * gets the chosen keys and reports a new array, which replaces the old one.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyInput } from '@/VyComponent/base/VyInput';
import { VySelect } from '@/VyComponent/base/VySelect';
import { VyText } from '@/VyComponent/base/VyText';
import { Sample } from '../Sample';

const warehouses = [
  { id: '1', name: '杭州仓' },
  { id: '2', name: '宁波仓' },
];

export function Inputs() {
  // Holds ids, not whole warehouses, and starts with 杭州仓 chosen. The entries must be strings like
  // the ids in the data source.
  const [keys, setKeys] = useState(['1']);
  return (
    <>
      <Sample name="VyInput">
        <VyInput placeholder="请输入" style={styles.input} />
        <VyInput
          placeholder="请输入设备名称"
          clearButtonMode
          onSearch={text => $toast(text)}
          style={styles.input}
        />
        <VyInput value="不可修改" editable={false} disabledToastText="不可修改" style={styles.input} />
        <VyInput placeholder="随内容增高" multiline autoHeight style={styles.input} />
      </Sample>
      <Sample name="VySelect">
        <VySelect
          dataSource={warehouses}
          selectedRowKeys={keys}
          onSelectionsChange={setKeys}
          renderItem={({ item }) => <VyText style={styles.row}>{item.name}</VyText>}
        />
      </Sample>
    </>
  );
}

const styles = StyleSheet.create({
  input: { marginBottom: px2dp(8), paddingHorizontal: px2dp(12), backgroundColor: color.bg_secondary },
  row: { paddingVertical: px2dp(12) },
});
