export interface InvoiceBank {
  invoiceBankAccount?: string;
  invoiceHeadBankName?: string;
  invoiceBankName?: string;
  invoiceBankNum?: string;
  invoiceBankProvinceName?: string;
  invoiceBankProvinceCode?: number | string;
  invoiceBankCityName?: string;
  invoiceBankCityCode?: number | string;
}
