export { getTimerPosition } from "./getTimerPosition";
