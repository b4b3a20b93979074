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

/** Lists what has to be reviewed: signers of new contracts, and contracts signed on paper. */
export const ContractReview = () => <ListScreen tabs={tabs} />;

/** The same screen under its older name. */
export const ContractReviewList = ContractReview;
