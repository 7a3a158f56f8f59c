export {
  TransactionFilterScreen as default,
  type TransactionFilterScreenProps,
} from "./TransactionFilterScreen";
