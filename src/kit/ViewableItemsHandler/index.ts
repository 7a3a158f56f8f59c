export {
  ViewableItemsHandler,
  type ViewableItemsOptions,
  type ViewableRow,
} from "./ViewableItemsHandler";
