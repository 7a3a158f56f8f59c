export {
  ReturnsSubmitItemSuccessScreen as default,
  type ReturnsSubmitItemSuccessScreenProps,
} from "./ReturnsSubmitItemSuccessScreen";
