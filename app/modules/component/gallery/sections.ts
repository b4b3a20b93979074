import type { ComponentType } from 'react';
import { Buttons } from './sections/Buttons';
import { Colours } from './sections/Colours';
import { Gradients } from './sections/Gradients';
import { PagedLists } from './sections/PagedLists';
import { PictureTable } from './sections/PictureTable';
import { Pictures } from './sections/Pictures';
import { Tabs } from './sections/Tabs';
import { Texts } from './sections/Texts';
import { Timelines } from './sections/Timelines';
import { TitleBars } from './sections/TitleBars';
import { Watermarks } from './sections/Watermarks';

/** The gallery's sections in their order, by the name of what they show. */
export const sections: Record<string, ComponentType> = {
  VyText: Texts,
  VyButton: Buttons,
  VyTitleBar: TitleBars,
  VyTab: Tabs,
  VyFlatList: PagedLists,
  VyImageView: Pictures,
  VyGradients: Gradients,
  VySchedule: Timelines,
  Watermark: Watermarks,
  颜色: Colours,
  图片表: PictureTable,
};
