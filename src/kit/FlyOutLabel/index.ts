export { FlyOutLabel, type FlyOutLabelProps } from "./FlyOutLabel";
