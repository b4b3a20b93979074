import { omit } from 'es-toolkit';
import type { PartyForm } from '@/modules/component/party/PartyRecord';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';
import type { Signer } from './Signer';

/** The fields about the signer in the form of a customer or merchant. */
export type SignerFields = Pick<
  PartyForm,
  'contractSignerId' | 'contractSignerName' | 'contractSignerPhone' | 'contractSignerIdNumber'
>;

/** All other fields of the form. */
export const withoutSigner = <Form extends SignerFields>(form: Form) =>
  omit(form, ['contractSignerId', 'contractSignerName', 'contractSignerPhone', 'contractSignerIdNumber']);

export const knownSigner = (model: Model, form: SignerFields): Signer | undefined =>
  form.contractSignerId
    ? model.signers.get(form.contractSignerId)
    : model.signers.all.find(
        ({ name, mobile }) => name === form.contractSignerName && mobile === form.contractSignerPhone,
      );

/** Saves the signer that the form names. Refuses to change a verified one. */
export function saveSigner(model: Model, known: Signer | undefined, form: SignerFields): Signer {
  const fields = {
    name: form.contractSignerName,
    mobile: form.contractSignerPhone,
    idCardNumber: form.contractSignerIdNumber,
  };
  if (!known) return model.signers.add({ ...fields, realNameAuth: 'UN_VERIFIED' });
  const isSame =
    known.name === fields.name &&
    known.mobile === fields.mobile &&
    known.idCardNumber === fields.idCardNumber;
  if (known.realNameAuth === 'VERIFIED' && !isSame) refuse('签署人已实名，姓名、电话和身份证号码不能修改');
  return model.signers.change(known.id, fields);
}
