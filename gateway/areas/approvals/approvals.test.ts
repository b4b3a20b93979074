import { api } from '@/api/api';
import type { ApprovalType } from '@/modules/merchantInformation/pages/approvals/CustomerInfoApproval';
import { samplePicture } from '../files/samplePicture';
import { signedIn } from '../../signedIn';

interface Row {
  id: string;
  customerName: string;
}

const waiting = async (type: ApprovalType) =>
  (await api.approve.list({ type, status: 'WAIT_APPROVE', page: 1, size: 100 })).records;

it('decides a submission only once, and verifies the customer if it is approved', async () => {
  const { model } = await signedIn();
  const [first, second, ...others] = await waiting('ENTERPRISE_INFO');
  const id = first!.id;
  const enterprise = () =>
    model.enterprises.get(model.customers.get(model.approvals.get(id).customerId).enterpriseId);
  expect(enterprise().realNameAuth).toBe('UN_VERIFIED');
  expect(await api.approve.pass({ id })).toBe(true);
  expect(enterprise().realNameAuth).toBe('VERIFIED');
  await expect(api.approve.reject({ id, rejectReason: '不清晰' })).rejects.toThrow('已由陈志远审核');

  await expect(api.approve.reject({ id: second!.id, rejectReason: '' })).rejects.toThrow('拒绝原因不能为空');
  await api.approve.reject({ id: second!.id, rejectReason: '印章不清晰' });
  expect(await waiting('ENTERPRISE_INFO')).toEqual(others);
  expect(await api.approve.list({ type: 'ENTERPRISE_INFO', status: 'REJECTED' })).toMatchObject({
    records: expect.arrayContaining([
      expect.objectContaining({ id: second!.id, rejectedReason: '印章不清晰', approver: '陈志远' }),
    ]) as Row[],
  });
});

it('accepts a customer’s documents unless others are already waiting for a decision', async () => {
  const { model } = await signedIn();
  const customer = model.customers.all.find(
    ({ profile, signerId }) =>
      profile.nature === 'PERSONAL' &&
      !profile.idCardFront &&
      model.signers.get(signerId).realNameAuth === 'UN_VERIFIED',
  )!;
  const before = await waiting('PERSONAL_INFO');
  const submit = () => api.customer.submitVerify({ customerId: customer.id });
  await submit();
  expect(await waiting('PERSONAL_INFO')).toHaveLength(before.length);
  Object.assign(customer.profile, { idCardFront: samplePicture('正面'), idCardBack: samplePicture('反面') });
  await submit();
  await submit();
  expect(await waiting('PERSONAL_INFO')).toHaveLength(before.length + 1);
});
