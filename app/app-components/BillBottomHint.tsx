import { Banner } from './Banner';

/** In which money a bill is, and that taxes are in it. */
export const BillBottomHint = () => <Banner>本账单所有金额单位均为人民币元，所有费用为含税费用。</Banner>;
