export { InstantCartToastMessage } from "./InstantCartToastMessage";
