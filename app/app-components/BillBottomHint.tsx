import { Banner } from './Banner';

/** Says which currency a bill is in, and that its amounts include tax. */
export const BillBottomHint = () => <Banner>本账单所有金额单位均为人民币元，所有费用为含税费用。</Banner>;
