export { PickerIOSScreen as default, type PickerIOSScreenProps } from "./PickerIOSScreen";
