/*
 * Renders one list of steps twice, once selectable and once with `noColor`.
 */
import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VySchedule } from '@/VyComponent/base/VySchedule';
import { Sample } from '../Sample';

/**
 * The newest step comes first. The entries cover the forms `content` may take: a list, a single
 * string, or none. Only the middle one sets `complete`.
 */
const steps = [
  { title: '设备已到场', time: '2024-05-12 09:30', content: ['塔吊 2 台', '施工升降机 1 台'] },
  { title: '运输中', time: '2024-05-11 18:05', content: '车牌 沪A·12345', complete: true },
  { title: '待发车', time: '2024-05-11 08:00' },
];

export const Timelines = () => (
  <>
    <Sample name="data" style={styles.frame}>
      <VySchedule data={steps} onSelect={step => $toast(step.title)} />
    </Sample>
    <Sample name="noColor" style={styles.frame}>
      <VySchedule data={steps} noColor />
    </Sample>
  </>
);

const styles = StyleSheet.create({ frame: { height: px2dp(340) } });
