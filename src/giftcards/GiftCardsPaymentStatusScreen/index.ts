export {
  GiftCardsPaymentStatusScreen as default,
  type GiftCardsPaymentStatusScreenProps,
} from "./GiftCardsPaymentStatusScreen";
