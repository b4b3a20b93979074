import type { ComponentType } from 'react';
import { ActionBars } from './sections/ActionBars';
import { Banners } from './sections/Banners';
import { Buttons } from './sections/Buttons';
import { Choosers } from './sections/Choosers';
import { Colours } from './sections/Colours';
import { DeviceGroups } from './sections/DeviceGroups';
import { Dialogs } from './sections/Dialogs';
import { DisplayPieces } from './sections/DisplayPieces';
import { Filters } from './sections/Filters';
import { Forms } from './sections/Forms';
import { Gradients } from './sections/Gradients';
import { InfoCards } from './sections/InfoCards';
import { Inputs } from './sections/Inputs';
import { LibraryFields } from './sections/LibraryFields';
import { LibraryPieces } from './sections/LibraryPieces';
import { ListScreens } from './sections/ListScreens';
import { Maps } from './sections/Maps';
import { PagedLists } from './sections/PagedLists';
import { PictureTable } from './sections/PictureTable';
import { PaymentCodes } from './sections/PaymentCodes';
import { Pictures } from './sections/Pictures';
import { RecordCards } from './sections/RecordCards';
import { RecordScreens } from './sections/RecordScreens';
import { Rows } from './sections/Rows';
import { Scanners } from './sections/Scanners';
import { SelectLists } from './sections/SelectLists';
import { Sheets } from './sections/Sheets';
import { Tabs } from './sections/Tabs';
import { Texts } from './sections/Texts';
import { Timelines } from './sections/Timelines';
import { TitleBars } from './sections/TitleBars';
import { Watermarks } from './sections/Watermarks';
import { WebPages } from './sections/WebPages';

/** The gallery's sections in their order, by the name of what they show. */
export const sections: Record<string, ComponentType> = {
  ListScreen: ListScreens,
  详情与表单: RecordScreens,
  VyText: Texts,
  VyButton: Buttons,
  VyInput: Inputs,
  弹窗: Dialogs,
  面板: Sheets,
  BottomActionBar: ActionBars,
  表单: Forms,
  选择: Choosers,
  选择列表: SelectLists,
  扫码: Scanners,
  收款码: PaymentCodes,
  网页: WebPages,
  筛选: Filters,
  InfoCard: InfoCards,
  业务卡片: RecordCards,
  设备分组: DeviceGroups,
  标签与提示: DisplayPieces,
  地图: Maps,
  VyTitleBar: TitleBars,
  VyTab: Tabs,
  VyFlatList: PagedLists,
  VySwipeable: Rows,
  VyImageView: Pictures,
  VyGradients: Gradients,
  VySchedule: Timelines,
  VyBanner: Banners,
  Watermark: Watermarks,
  'app-components': LibraryPieces,
  'app-components 输入': LibraryFields,
  颜色: Colours,
  图片表: PictureTable,
};
