export {
  DailyPaymentMethodsScreen as default,
  type DailyPaymentMethodsScreenProps,
} from "./DailyPaymentMethodsScreen";
