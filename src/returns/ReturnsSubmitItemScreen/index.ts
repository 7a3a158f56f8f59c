export {
  ReturnsSubmitItemScreen as default,
  type ReturnsSubmitItemScreenProps,
} from "./ReturnsSubmitItemScreen";
