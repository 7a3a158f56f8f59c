export { Switch, SwitchFace, type SwitchProps } from "./Switch";
