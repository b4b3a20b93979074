/** Orders that not every merchant takes. */
interface SpecialOrders {
  supportNightOrder?: boolean;
  supportUrgentOrder?: boolean;
}

export const SPECIAL_ORDERS = [
  { label: '可接急单', value: 'supportUrgentOrder' },
  { label: '可接夜单', value: 'supportNightOrder' },
  { label: '可接急单和夜单', value: 'ALL' },
];

/** Which of these options is stored. */
export function specialOrdersChoice({ supportNightOrder, supportUrgentOrder }: SpecialOrders) {
  if (supportNightOrder) return supportUrgentOrder ? 'ALL' : 'supportNightOrder';
  return supportUrgentOrder ? 'supportUrgentOrder' : undefined;
}

/** What that option says of the merchant; without one they take neither. */
export const chosenSpecialOrders = (choice = ''): SpecialOrders => ({
  supportNightOrder: ['ALL', 'supportNightOrder'].includes(choice),
  supportUrgentOrder: ['ALL', 'supportUrgentOrder'].includes(choice),
});
