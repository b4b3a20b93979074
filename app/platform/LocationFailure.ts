/** Says why the phone's location is unknown. Users are shown the detail only up to its first "#". */
export class LocationFailure extends Error {
  readonly location: { locationDetail: string };

  constructor(locationDetail = '获取定位失败') {
    super(locationDetail.split('#')[0]);
    this.name = 'LocationFailure';
    this.location = { locationDetail };
  }
}
