/** Urgent orders and night orders, which not every merchant accepts. */
interface SpecialOrders {
  supportNightOrder?: boolean;
  supportUrgentOrder?: boolean;
}

export const SPECIAL_ORDERS = [
  { label: '可接急单', value: 'supportUrgentOrder' },
  { label: '可接夜单', value: 'supportNightOrder' },
  { label: '可接急单和夜单', value: 'ALL' },
];

/** Returns the option that matches the merchant's stored flags. */
export function specialOrdersChoice({ supportNightOrder, supportUrgentOrder }: SpecialOrders) {
  if (supportNightOrder) return supportUrgentOrder ? 'ALL' : 'supportNightOrder';
  return supportUrgentOrder ? 'supportUrgentOrder' : undefined;
}

/** Returns the flags for the chosen option. Without one, the merchant accepts neither kind of order. */
export const chosenSpecialOrders = (choice = ''): SpecialOrders => ({
  supportNightOrder: ['ALL', 'supportNightOrder'].includes(choice),
  supportUrgentOrder: ['ALL', 'supportUrgentOrder'].includes(choice),
});
