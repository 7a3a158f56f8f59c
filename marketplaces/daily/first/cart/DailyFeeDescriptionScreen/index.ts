export {
  DailyFeeDescriptionScreen as default,
  type DailyFeeDescriptionScreenProps,
} from "./DailyFeeDescriptionScreen";
