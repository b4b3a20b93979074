import { Authority } from '@/stores/Authority';
import { area } from '../../Area';
import { paginate, search } from '../../lists';
import { byLetter } from '../../model/letters';
import type { User } from '../people/users';
import { refuse, requirePermission } from '../../refuse';

/** Only users who may add or edit customers or merchants see identity card numbers. */
function requirePartyForm(user: User): void {
  const { customer, merchant } = Authority;
  requirePermission(user, customer.add, customer.edit, merchant.add, merchant.edit);
}

/** The people who sign contracts, and their verification. */
export const signers = area({
  title: '签署人',
  handlers: {
    'signer.page': ({ model, user }, { name, mobile, idCardNumber, ...query }) => {
      requirePartyForm(user);
      const named = search(model.signers.all, name, ['name']);
      return paginate(search(search(named, mobile, ['mobile']), idCardNumber, ['idCardNumber']), query);
    },

    'customer.customerSignerList': ({ model, user }, { signerName }) => {
      requirePartyForm(user);
      const rows = search(model.signers.all, signerName, ['name']).map(
        ({ id, name, mobile, idCardNumber }) => ({
          id,
          signerName: name,
          signerPhone: mobile,
          signerIdNumber: idCardNumber,
        }),
      );
      return byLetter(rows, row => row.signerName);
    },

    'common.thirdpartyIDCard': ({ model }, { infoImgFileId, emblemImgFileId }) => {
      const picture = model.files.get(infoImgFileId ?? emblemImgFileId ?? '');
      if (!picture?.type.startsWith('image/')) refuse('身份证识别失败，请重新上传');
      return infoImgFileId
        ? { name: '王建国', idCardNumber: '31011019650110100X', address: '上海市徐汇区宜山路1618号' }
        : { issuingAuthority: '上海市公安局徐汇分局', validDate: '2015.06.01-2035.06.01' };
    },
  },
  outside: [
    {
      label: '签署人通过实名认证',
      choices: ({ signers: { all } }) =>
        all
          .filter(({ realNameAuth, idCardNumber }) => realNameAuth !== 'VERIFIED' && idCardNumber)
          .map(({ id, name, mobile }) => ({ value: id, label: `${name} ${mobile}` })),
      run: (model, id) => void model.signers.change(id, { realNameAuth: 'VERIFIED' }),
    },
  ],
});
