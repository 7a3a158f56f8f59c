export { GroceryPaymentMethodPreview } from "./GroceryPaymentMethodPreview";
