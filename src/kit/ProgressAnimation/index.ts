export { ProgressAnimation, type ProgressAnimationProps } from "./ProgressAnimation";
