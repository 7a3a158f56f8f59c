export { TextDefault as Text } from "./Text";
