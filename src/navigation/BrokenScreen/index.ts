export { BrokenScreen } from "./BrokenScreen";
