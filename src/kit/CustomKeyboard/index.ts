export { CustomKeyboard, type CustomKeyboardProps } from "./CustomKeyboard";
