export {
  ReviewProductFormScreen as default,
  type ReviewProductFormScreenProps,
} from "./ReviewProductFormScreen";
