export { PickerIOSScreen as default } from "./PickerIOSScreen";
