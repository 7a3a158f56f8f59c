export {
  type DocumentToView,
  GroceryDocumentViewerScreen as default,
} from "./GroceryDocumentViewerScreen";
