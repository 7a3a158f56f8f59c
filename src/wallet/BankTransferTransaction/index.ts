export { BankTransferTransaction } from "./BankTransferTransaction";
