export { type CmsTimer, TimerContainer, type TimerContainerProps } from "./TimerContainer";
