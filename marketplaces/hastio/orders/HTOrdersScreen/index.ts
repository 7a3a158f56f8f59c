export { HTOrdersScreen as default } from "./HTOrdersScreen";
