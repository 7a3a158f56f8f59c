export { FilterExpress } from "./FilterExpress";
