export { getTimerPosition, type TimerPosition } from "./getTimerPosition";
