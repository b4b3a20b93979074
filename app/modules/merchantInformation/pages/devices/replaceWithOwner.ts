/** Closes the current screen, and replaces the one below it with the merchant's details. */
export function replaceWithOwner(id = '', page?: object): void {
  $goBack();
  if (id) $replace('MerchantDetails', { id, ...page });
}
