/** A fee besides the rent. */
export interface FeeItem {
  additionTypeDesc?: string;
  /** What the customer pays, in yuan. */
  amountCustomer: number | string;
  /** CONSENSUS: the customer has agreed. */
  feeStatus?: string;
}

/** The fees of one device, as the web page for fees returns them. */
export interface DeviceFeeEntry {
  serviceDeviceId: string;
  feeItemAdditionList?: FeeItem[];
}
