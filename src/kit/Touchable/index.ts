export { About } from "./About";
export { CanFocus } from "./CanFocus";
export { Touchable, type TouchableProps } from "./Touchable";
