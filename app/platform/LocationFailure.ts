/** Why the phone has no position. Screens show the part of the detail before the first "#". */
export class LocationFailure extends Error {
  readonly location: { locationDetail: string };

  constructor(locationDetail: string) {
    super(locationDetail);
    this.name = 'LocationFailure';
    this.location = { locationDetail };
  }
}
