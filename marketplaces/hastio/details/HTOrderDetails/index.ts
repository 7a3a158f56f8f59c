export { HTOrderDetails as default, type HTOrderDetailsProps } from "./HTOrderDetails";
