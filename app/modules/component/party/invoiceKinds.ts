/** Which invoices a party accepts, as the server stores it. */
export interface InvoiceKinds {
  ordinaryInvoice?: boolean;
  specialInvoice?: boolean;
  noInvoice?: boolean;
}

/** The accepted invoices as a text. */
export function invoiceKinds({ ordinaryInvoice, specialInvoice, noInvoice }: InvoiceKinds): string {
  const taken = [specialInvoice && '专票', ordinaryInvoice && '普票'].filter(Boolean);
  return taken.join('、') || (noInvoice ? '不开票' : '');
}

/** The accepted invoices as an option of the form. */
export function invoiceChoice({ ordinaryInvoice, specialInvoice, noInvoice }: InvoiceKinds) {
  if (specialInvoice && ordinaryInvoice) return 'ALL';
  if (specialInvoice) return 'specialInvoice';
  if (ordinaryInvoice) return 'ordinaryInvoice';
  return noInvoice ? 'noInvoice' : undefined;
}

/** The reverse: what to store for an option. */
export function chosenInvoices(choice?: string): InvoiceKinds {
  if (choice === 'ALL') return { specialInvoice: true, ordinaryInvoice: true };
  return choice ? { [choice]: true } : {};
}
