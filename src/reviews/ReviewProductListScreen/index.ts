export {
  ReviewProductListScreen as default,
  type ReviewProductListScreenProps,
} from "./ReviewProductListScreen";
