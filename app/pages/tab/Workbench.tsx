import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';

export const Workbench = () => <VyTitleBar title="转租管理" disableLeft />;
