import { isPlainObject, mapValues, omit } from 'es-toolkit';

/** By these the books refer to each other. The operator's server sends none of them. */
const INTERNAL_FIELDS = [
  'applicantId',
  'applyId',
  'approverId',
  'bdUserId',
  'deviceIds',
  'noticeId',
  'opportunityId',
  'replacedOrderId',
  'userIds',
  'vehicleId',
];

/** A reply as the operator's server writes it: null stands for every text, list and record that is empty. */
export function toServerReply(data: unknown): unknown {
  if (data === '') return null;
  if (Array.isArray(data)) return data.length ? data.map(toServerReply) : null;
  if (!isPlainObject(data)) return data;
  return Object.keys(data).length ? mapValues(omit(data, INTERNAL_FIELDS), toServerReply) : null;
}
