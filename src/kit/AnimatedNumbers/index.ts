export { AnimatedNumbers, type AnimatedNumbersProps } from "./AnimatedNumbers";
