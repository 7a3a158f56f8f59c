export { HTOrderProductIcon } from "./HTOrderProductIcon";
export { HTRecentOrderCard } from "./HTRecentOrderCard";
