export { type OfferedMethod, PaymentChooser, type PaymentChooserProps } from "./PaymentChooser";
export { PaymentCredits } from "./PaymentCredits";
