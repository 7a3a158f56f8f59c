export {
  MoneyPhoneNumberOrEmailScreen as default,
  type MoneyPhoneNumberOrEmailScreenProps,
} from "./MoneyPhoneNumberOrEmailScreen";
