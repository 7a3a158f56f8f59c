export { Tooltip, type TooltipProps } from "./Tooltip";
export { TooltipArrow } from "./TooltipArrow";
