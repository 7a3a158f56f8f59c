export { FarAwayTooltip } from "./FarAwayTooltip";
