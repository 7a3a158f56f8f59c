export { HidableView, type HidableViewProps } from "./HidableView";
