export { Documents, type OrderDocument } from "./Documents";
