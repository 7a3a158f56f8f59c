export { ReturnableItem, type ReturnableItemProps, type SelectedReason } from "./ReturnableItem";
export { ReturnableItemV2 } from "./ReturnableItemV2";
