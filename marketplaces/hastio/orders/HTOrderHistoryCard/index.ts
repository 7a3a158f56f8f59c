export { HTOrderHistoryCard } from "./HTOrderHistoryCard";
export { HTOrderHistoryCardFooter } from "./HTOrderHistoryCardFooter";
export { HTOrderHistoryCardHeader } from "./HTOrderHistoryCardHeader";
