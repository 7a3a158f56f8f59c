export { FoodPaymentMethodPreview, type FoodPaymentMethodPreviewProps } from "./FoodPaymentMethodPreview";
