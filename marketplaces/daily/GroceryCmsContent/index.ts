export { GroceryCmsContent } from "./GroceryCmsContent";
