export { GlobalVATMessage, type GlobalVATMessageProps } from "./GlobalVATMessage";
export { VATMessage } from "./VATMessage";
