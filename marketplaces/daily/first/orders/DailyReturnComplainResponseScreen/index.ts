export {
  DailyReturnComplainResponseScreen as default,
  type DailyReturnComplainResponseScreenProps,
} from "./DailyReturnComplainResponseScreen";
