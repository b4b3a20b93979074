/** Why the phone has no position. What users read of the detail ends at its first "#". */
export class LocationFailure extends Error {
  readonly location: { locationDetail: string };

  constructor(locationDetail = '获取定位失败') {
    super(locationDetail.split('#')[0]);
    this.name = 'LocationFailure';
    this.location = { locationDetail };
  }
}
