export { StoreNav } from "./StoreNav";
