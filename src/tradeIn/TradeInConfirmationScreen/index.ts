export {
  TradeInConfirmationScreen as default,
  type TradeInConfirmationScreenProps,
} from "./TradeInConfirmationScreen";
