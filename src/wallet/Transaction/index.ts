export {
  type ExpiryLook,
  Transaction,
  type TransactionLook,
  type TransactionProps,
} from "./Transaction";
