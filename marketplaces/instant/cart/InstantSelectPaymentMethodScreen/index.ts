export {
  InstantSelectPaymentMethodScreen as default,
  type InstantSelectPaymentMethodScreenProps,
} from "./InstantSelectPaymentMethodScreen";
