import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';

export const League = () => <VyTitleBar title="联营管理" disableLeft />;
