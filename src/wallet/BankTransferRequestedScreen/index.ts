export {
  BankTransferRequestedScreen as default,
  type BankTransferRequestedScreenProps,
} from "./BankTransferRequestedScreen";
