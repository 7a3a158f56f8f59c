export { BuyingOption, type BuyingOptionProps } from "./BuyingOption";
