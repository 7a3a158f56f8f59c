export {
  InstantAddPaymentCardScreen as default,
  type InstantAddPaymentCardScreenProps,
} from "./InstantAddPaymentCardScreen";
