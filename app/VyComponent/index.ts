/** The component library. */
export { VyButton } from './base/VyButton';
export { VyCalendar } from './base/VyCalendar';
export { VyDatePicker } from './base/VyDatePicker';
export { VyFlatList } from './base/VyFlatList';
export { VyGradients } from './base/VyGradients';
export { VyImageView } from './base/VyImageView';
export { VySchedule } from './base/VySchedule';
export { VyTab } from './base/VyTab';
export { VyText } from './base/VyText';
export { VyTitleBar } from './base/VyTitleBar';
export { VyTouch } from './base/VyTouch';
export { FlexView, VyView } from './base/VyView';
