export { FoodOrderSummary, type FoodOrderSummaryProps, type FoodOrderSums } from "./FoodOrderSummary";
export { vipNudgeTextStyle } from "./VipLine";
