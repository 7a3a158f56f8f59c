export {
  DailyExperienceSwitchScreen as default,
  type DailyExperienceSwitchScreenProps,
} from "./DailyExperienceSwitchScreen";
