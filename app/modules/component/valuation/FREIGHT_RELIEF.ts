/** The terms of the policy 三免两减半: free or half-price freight for long leases. */
export const FREIGHT_RELIEF =
  '单台设备连续租赁满90个自然日的，该设备进退场物流费全免；单台设备连续租赁满60个自然日不满90个自然日的，该设备进退场物流费减半收取（设备报停的天数不计算在内）。';
