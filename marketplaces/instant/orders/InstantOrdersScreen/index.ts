export { InstantOrdersScreen as default } from "./InstantOrdersScreen";
