import { type ButtonSize, ButtonStyle, type ButtonTheme } from '@/VyComponent/base/ButtonStyle';
import { VyButton } from '@/VyComponent/base/VyButton';
import { Sample } from '../Sample';

const wait = () => new Promise(resolve => setTimeout(resolve, 2000));

export const Buttons = () => (
  <>
    <Sample name="theme" row>
      {Object.keys(ButtonStyle.theme).map(theme => (
        <VyButton key={theme} size="medium" theme={theme as ButtonTheme} title={theme} />
      ))}
    </Sample>
    <Sample name="size" row>
      {Object.keys(ButtonStyle.size).map(size => (
        <VyButton key={size} size={size as ButtonSize} title={size} style={size === 'list_btn' && WIDE} />
      ))}
    </Sample>
    <Sample name="按下后忙两秒，不可用" row>
      <VyButton size="small" title="提交" onPress={wait} />
      <VyButton size="small" title="提交" disabled />
    </Sample>
  </>
);

const WIDE = { width: 90 };
