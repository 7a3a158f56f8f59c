export { AccountDeletionScreen as default } from "./AccountDeletionScreen";
