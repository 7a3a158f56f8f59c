export { PunchHoleBorderCard, type PunchHoleBorderCardProps } from "./PunchHoleBorderCard";
