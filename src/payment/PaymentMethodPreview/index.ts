export { PaymentMethodLine } from "./PaymentMethodLine";
export { PaymentMethodPreview, type PaymentMethodPreviewProps } from "./PaymentMethodPreview";
