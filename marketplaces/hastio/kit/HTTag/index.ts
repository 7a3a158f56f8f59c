export { HTBasicTag as BasicTag } from "./HTBasicTag";
export {
  HTDiscountTag as DiscountTag,
  HTFreeDeliveryTag as FreeDeliveryTag,
  HTRhombusTag as RhombusTag,
  HTTag,
} from "./HTTag";
export type { HTTagProps } from "./HTTagProps";
export { HTOrderStatusTag as OrderStatusTag } from "./StatusTag";
