/** Closes the screen in front and leads to the merchant in place of the one under it. */
export function replaceWithOwner(id = '', page?: object): void {
  $goBack();
  if (id) $replace('MerchantDetails', { id, ...page });
}
