export { ZUREmptyScreen as default } from "./ZUREmptyScreen";
