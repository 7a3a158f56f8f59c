export { DailyPickerScreen as default, type DailyPickerScreenProps } from "./DailyPickerScreen";
