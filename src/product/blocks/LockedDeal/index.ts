export { LockedDeal, type LockedDealProps } from "./LockedDeal";
