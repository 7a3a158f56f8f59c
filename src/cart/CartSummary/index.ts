export { CartSummary, type CartSummaryProps } from "./CartSummary";
export { InvoiceEntry } from "./InvoiceEntry";
export { CartInvoiceEntryTypes, getInvoiceEntryInfo, isEntryShown } from "./invoiceEntries";
export { SummaryNote } from "./SummaryNote";
export { styles as summaryStyles } from "./styles";
