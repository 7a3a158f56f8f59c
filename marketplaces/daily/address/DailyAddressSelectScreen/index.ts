export {
  DailyAddressSelectScreen as default,
  type DailyAddressSelectScreenProps,
} from "./DailyAddressSelectScreen";
