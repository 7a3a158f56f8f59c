export { ProgressComp, type ProgressCompProps } from "./ProgressComp";
