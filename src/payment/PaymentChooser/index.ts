export { type OfferedMethod, PaymentChooser, type PaymentChooserProps } from "./PaymentChooser";
