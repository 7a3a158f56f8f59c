export { InstantTooltipScreen as default, type InstantTooltipScreenProps } from "./InstantTooltipScreen";
