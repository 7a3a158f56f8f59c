export { DatePickerIOSScreen as default } from "./DatePickerIOSScreen";
