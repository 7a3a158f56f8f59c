export { BankTransferScreen as default, type BankTransferScreenProps } from "./BankTransferScreen";
