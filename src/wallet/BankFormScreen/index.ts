export { BankFormScreen as default, type BankFormScreenProps } from "./BankFormScreen";
