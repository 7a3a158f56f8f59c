export { ReviewProductList } from "./ReviewProductList";
