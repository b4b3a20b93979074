import { px2dp } from '@/VyComponent/base/metrics';
import { type MenuOption, OptionMenu } from '@/VyComponent/base/OptionMenu';
import { VyImageView } from '@/VyComponent/base/VyImageView';

/** The three dots of a card, with the menu of what can be done with its record. */
export const PopoverMenu = ({ options }: { options: MenuOption[] }) => (
  <OptionMenu options={options}>
    <VyImageView name="new_more" style={dots} />
  </OptionMenu>
);

const dots = { width: px2dp(15), height: px2dp(20) };
