export { BankAccountCard } from "./BankAccountCard";
