/*
 * Shows the text component's font sizes, colours and ways of shortening. The sizes are read from
 * the theme, so a size added there appears here without a change.
 */
import { FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { Sample } from '../Sample';

/**
 * Long enough to overflow on a phone's width; a shorter text would leave nothing to cut or fold in
 * the last two samples.
 */
const LONG =
  '塔式起重机、施工升降机与高空作业平台的进场时间以现场负责人确认为准，如需变更请至少提前一个工作日联系交付人员。';

export const Texts = () => (
  <>
    <Sample name="字号 fontSize">
      {Object.keys(FontSize).map(name => (
        <VyText key={name} style={{ fontSize: name as keyof typeof FontSize }}>
          {name} 设备租赁
        </VyText>
      ))}
    </Sample>
    <Sample name="颜色 color">
      <VyText style={{ color: 'text_primary' }}>text_primary</VyText>
      <VyText style={{ color: 'text_secondary' }}>text_secondary</VyText>
      <VyText style={{ color: 'text_tertiary' }}>text_tertiary</VyText>
      <VyText style={{ color: 'red' }}>red</VyText>
    </Sample>
    <Sample name="numberOfLines={1}">
      <VyText numberOfLines={1}>{LONG}</VyText>
    </Sample>
    <Sample name='numberOfLines={2} ellipsizeMode="fold"'>
      <VyText numberOfLines={2} ellipsizeMode="fold">
        {LONG}
      </VyText>
    </Sample>
  </>
);
