import { BottomActionBar } from '@/kit/screen/BottomActionBar';
import { Sample } from '../Sample';

const wait = () => new Promise(resolve => setTimeout(resolve, 2000));

export const ActionBars = () => (
  <>
    <Sample name="两个按钮" wide>
      <BottomActionBar title="通过" onPress={wait} subTitle="驳回" subOnPress={wait} />
    </Sample>
    <Sample name="一个按钮" wide>
      <BottomActionBar title="提交" onPress={wait} />
    </Sample>
    <Sample name="只有次要按钮" wide>
      <BottomActionBar subOnPress={wait} />
    </Sample>
  </>
);
