export { BankTransferOTPScreen as default, type BankTransferOTPScreenProps } from "./BankTransferOTPScreen";
