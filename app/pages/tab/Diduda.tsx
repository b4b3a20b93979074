import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';

export const Diduda = () => <VyTitleBar title="CRM" disableLeft />;
