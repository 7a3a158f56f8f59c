export { ReviewProductScreen as default, type ReviewProductScreenProps } from "./ReviewProductScreen";
