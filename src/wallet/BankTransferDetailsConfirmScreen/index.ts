export {
  BankTransferDetailsConfirmScreen as default,
  type BankTransferDetailsConfirmScreenProps,
} from "./BankTransferDetailsConfirmScreen";
