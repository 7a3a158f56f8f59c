export { KeyboardAwareView, type KeyboardAwareViewProps } from "./KeyboardAwareView";
export { useKeyboardSpace } from "./useKeyboardSpace";
