export { BuyFooter } from "./BuyFooter";
