export { type CmsTimer, isSet, TimerContainer, type TimerContainerProps } from "./TimerContainer";
