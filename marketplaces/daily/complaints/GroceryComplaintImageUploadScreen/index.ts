export {
  GroceryComplaintImageUploadScreen as default,
  type GroceryComplaintImageUploadScreenProps,
} from "./GroceryComplaintImageUploadScreen";
