export { DatePickerIOSScreen as default, type DatePickerIOSScreenProps } from "./DatePickerIOSScreen";
