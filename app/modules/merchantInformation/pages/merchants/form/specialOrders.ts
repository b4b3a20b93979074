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

/** What choosing that option sets. */
export const chosenSpecialOrders = (choice?: string): SpecialOrders =>
  choice
    ? {
        supportNightOrder: ['ALL', 'supportNightOrder'].includes(choice),
        supportUrgentOrder: ['ALL', 'supportUrgentOrder'].includes(choice),
      }
    : {};
