import type { Carrier, NoticeKey } from '../records/LogisticsVehicle';

/** The entry notice or exit notice whose vehicles are shown. */
export interface LogisticsListParams {
  /** Who provides the vehicles. */
  logisticsMethod?: Carrier;
  logisticsType: NoticeKey['fulfillType'];
  enterNoticeId?: string;
  exitNoticeId?: string;
  /** The freight for the round trip, in yuan. */
  logisticsAmount?: number | string;
}

export const noticeKeyOf = ({
  logisticsType = 'ENTER_NOTICE',
  enterNoticeId = '',
  exitNoticeId = '',
}: Partial<LogisticsListParams>): NoticeKey => ({
  fulfillId: logisticsType === 'ENTER_NOTICE' ? enterNoticeId : exitNoticeId,
  fulfillType: logisticsType,
});
