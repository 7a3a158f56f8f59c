export { DailyNotifyScreen as default, type DailyNotifyScreenProps } from "./DailyNotifyScreen";
