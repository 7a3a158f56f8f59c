export { InstantCartEditScreen as default } from "./InstantCartEditScreen";
