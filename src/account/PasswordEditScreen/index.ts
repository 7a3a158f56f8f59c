export { PasswordEditScreen as default } from "./PasswordEditScreen";
