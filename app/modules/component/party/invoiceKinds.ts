/** Which invoices a party takes, as the server keeps it. */
export interface InvoiceKinds {
  ordinaryInvoice?: boolean;
  specialInvoice?: boolean;
  noInvoice?: boolean;
}

/** In words. */
export function invoiceKinds({ ordinaryInvoice, specialInvoice, noInvoice }: InvoiceKinds): string {
  const taken = [specialInvoice && '专票', ordinaryInvoice && '普票'].filter(Boolean);
  return taken.join('、') || (noInvoice ? '不开票' : '');
}

/** As the option of a form. */
export function invoiceChoice({ ordinaryInvoice, specialInvoice, noInvoice }: InvoiceKinds) {
  if (specialInvoice && ordinaryInvoice) return 'ALL';
  if (specialInvoice) return 'specialInvoice';
  if (ordinaryInvoice) return 'ordinaryInvoice';
  return noInvoice ? 'noInvoice' : undefined;
}

/** What choosing that option sets. */
export function chosenInvoices(choice?: string): InvoiceKinds {
  if (choice === 'ALL') return { specialInvoice: true, ordinaryInvoice: true };
  return choice ? { [choice]: true } : {};
}
