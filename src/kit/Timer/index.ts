export { TimerDefault, TimerDefault as Timer, type TimerDefaultProps } from "./TimerDefault";
