export { VATMessage } from "./VATMessage";
