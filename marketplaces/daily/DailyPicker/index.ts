export { DailyPicker, type DailyPickerProps } from "./DailyPicker";
