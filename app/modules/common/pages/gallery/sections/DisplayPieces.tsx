/*
 * Lays out the small display components in static samples, grouped by kind. Nothing here keeps
 * state: the check boxes and buttons get fixed props without a change handler, and the press on
 * the section title does nothing. To show a further variant, add an element with other props to
 * the matching Sample.
 */
import { CheckButton } from '@/kit/display/CheckButton';
import { CheckBox } from '@/kit/display/CheckBox';
import { ColorTag } from '@/kit/display/ColorTag';
import { DashedLine } from '@/kit/display/DashedLine';
import { Descriptions } from '@/kit/display/Descriptions';
import { EmptyView } from '@/kit/display/EmptyView';
import { SectionTitle } from '@/kit/display/SectionTitle';
import { TipBar } from '@/kit/display/TipBar';
import { TipText } from '@/kit/display/TipText';
import { Sample } from '../Sample';

/**
 * Each name is used three times per tag, as the color, the visible title and the React key, so it
 * may stand in this list only once.
 */
const COLORS = ['green', 'blue', 'brown', 'orange', 'purple', 'gray', 'red', 'sapphire', 'default'];

export const DisplayPieces = () => (
  <>
    <Sample name="ColorTag" row>
      {COLORS.map(color => (
        <ColorTag key={color} title={color} color={color} />
      ))}
    </Sample>
    <Sample name="hollow, reverse" row>
      <ColorTag hollow title="purple" color="purple" />
      <ColorTag reverse title="red" color="red" />
    </Sample>
    <Sample name="CheckBox, CheckButton" row>
      <CheckBox />
      <CheckBox value />
      <CheckButton />
      <CheckButton checked />
      <CheckButton disabled />
    </Sample>
    <Sample name="SectionTitle, Descriptions" wide>
      <SectionTitle title="基本信息" desc="（必填）" tips="查看全部" onPress={() => undefined} />
      <Descriptions
        dataSource={[
          { label: '联系电话', content: '13812345678', type: 'phone' },
          { label: '所属企业', content: '广东宏远建筑工程有限公司', subTags: ['重点客户'] },
          { label: '企业授权书', content: [], type: 'imgList' },
        ]}
      />
    </Sample>
    <Sample name="TipBar, TipText, DashedLine" style={{ gap: 8 }}>
      <TipBar text="费用以实际签约为准，请提前告知客户。" />
      <TipText showTipIcon title="请上传清晰的照片" />
      <DashedLine dashColor="#cccccc" />
    </Sample>
    <Sample name="EmptyView">
      <EmptyView tip="暂无仓库信息" />
    </Sample>
  </>
);
