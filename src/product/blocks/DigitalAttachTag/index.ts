export { DigitalAttachTag, type DigitalAttachTagProps } from "./DigitalAttachTag";
