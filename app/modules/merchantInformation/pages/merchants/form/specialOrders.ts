/** Orders that not every merchant takes. */
interface SpecialOrders {
  supportNightOrder?: boolean;
  supportUrgentOrder?: boolean;
}

/** As the option of a form. */
export function specialOrdersChoice({ supportNightOrder, supportUrgentOrder }: SpecialOrders) {
  if (supportNightOrder) return supportUrgentOrder ? 'ALL' : 'supportNightOrder';
  return supportUrgentOrder ? 'supportUrgentOrder' : undefined;
}

/** What that option says of the merchant; without one they take neither. */
export const chosenSpecialOrders = (choice = ''): SpecialOrders => ({
  supportNightOrder: ['ALL', 'supportNightOrder'].includes(choice),
  supportUrgentOrder: ['ALL', 'supportUrgentOrder'].includes(choice),
});
