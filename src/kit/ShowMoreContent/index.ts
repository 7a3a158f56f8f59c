export { ShowMoreContent, type ShowMoreContentProps } from "./ShowMoreContent";
