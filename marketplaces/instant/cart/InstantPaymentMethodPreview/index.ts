export { InstantPaymentMethodPreview } from "./InstantPaymentMethodPreview";
