export { ApplyCard, type ApplyCardProps } from "./ApplyCard";
export type { ApplyCardData } from "./ApplyCardData";
