export { GiftMessageRow, type GiftMessageRowProps } from "./GiftMessageRow";
