export { HTNewStoreCard } from "./HTNewStoreCard";
export { HTStoreCard, HTStoreCardMini, type HTStoreCardProps } from "./HTStoreCard";
export { StoreStatus, type StoreStatusProps } from "./StoreStatus";
