export { GroceryModal } from "./GroceryModal";
export { GroceryModalHeader, type GroceryModalHeaderProps } from "./GroceryModalHeader";
