interface InvoiceFlags {
  ordinaryInvoice?: boolean;
  specialInvoice?: boolean;
  noInvoice?: boolean;
}

/** The invoices a party takes, in words. */
export function invoiceKinds({ ordinaryInvoice, specialInvoice, noInvoice }: InvoiceFlags): string {
  const taken = [specialInvoice && '专票', ordinaryInvoice && '普票'].filter(Boolean);
  return taken.join('、') || (noInvoice ? '不开票' : '');
}
