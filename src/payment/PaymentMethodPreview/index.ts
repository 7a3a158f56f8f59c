export { PaymentMethodPreview, type PaymentMethodPreviewProps } from "./PaymentMethodPreview";
