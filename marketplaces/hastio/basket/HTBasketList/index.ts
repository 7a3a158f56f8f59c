export { HTBasketItem, type HTBasketItemProps } from "./HTBasketItem";
export { HTBasketList, type HTBasketListProps } from "./HTBasketList";
