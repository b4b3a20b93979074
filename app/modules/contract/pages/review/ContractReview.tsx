import { ListScreen } from '@/kit/screen/ListScreen';
import { SignerList } from './SignerList';
import { signerKinds } from './signerKinds';

declare module '@/services/screens' {
  interface Screens {
    ContractReview: undefined;
    ContractReviewList: undefined;
  }
}

const tabs = (['ENTERPRISE', 'PERSONAL'] as const).map(type => {
  const { name, lookCode: code } = signerKinds[type];
  return { name, code, page: <SignerList type={type} /> };
});

/** Who signs contracts, and what was signed on paper: it has to be checked. */
export const ContractReview = () => <ListScreen tabs={tabs} />;

/** Its older name. */
export const ContractReviewList = ContractReview;
