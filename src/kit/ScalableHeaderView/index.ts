export { ScalableHeaderView, type ScalableHeaderViewProps } from "./ScalableHeaderView";
