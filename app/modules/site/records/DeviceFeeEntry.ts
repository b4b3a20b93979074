/** Something that is charged besides the rent. */
export interface FeeItem {
  additionTypeDesc?: string;
  /** What the customer pays. */
  amountCustomer: number | string;
  /** CONSENSUS: the customer has agreed. */
  feeStatus?: string;
}

/** The fees of one device, as the fee page hands them over. */
export interface DeviceFeeEntry {
  serviceDeviceId: string;
  feeItemAdditionList?: FeeItem[];
}
