export { IsClearOfKeyboard, KeyboardAwareView, type KeyboardAwareViewProps } from "./KeyboardAwareView";
