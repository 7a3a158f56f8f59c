export { TimerDefault, TimerDefault as Timer, type TimerDefaultProps } from "./TimerDefault";
export { useTimeLeft } from "./useTimeLeft";
