export {
  DailyOrderReturnComplainScreen as default,
  type DailyOrderReturnComplainScreenProps,
} from "./DailyOrderReturnComplainScreen";
