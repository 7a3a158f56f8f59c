export { DatePicker, type DatePickerProps } from "./DatePicker";
export { dateText, readDate, startDate } from "./dates";
