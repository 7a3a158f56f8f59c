export { SegmentedTextInput, type SegmentedTextInputProps } from "./SegmentedTextInput";
