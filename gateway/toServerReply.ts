import { isPlainObject, mapValues, omit } from 'es-toolkit';

/** Fields by which the gateway's records refer to each other. Our server doesn't send them. */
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

/** Converts a response to what our server sends: it has null instead of empty strings, lists and objects. */
export function toServerReply(data: unknown): unknown {
  if (data === '') return null;
  if (Array.isArray(data)) return data.length ? data.map(toServerReply) : null;
  if (!isPlainObject(data)) return data;
  return Object.keys(data).length ? mapValues(omit(data, INTERNAL_FIELDS), toServerReply) : null;
}
