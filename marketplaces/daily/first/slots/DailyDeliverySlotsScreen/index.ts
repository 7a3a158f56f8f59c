export {
  DailyDeliverySlotsScreen as default,
  type DailyDeliverySlotsScreenProps,
} from "./DailyDeliverySlotsScreen";
