export { ReviewProductInfo } from "./ReviewProductInfo";
