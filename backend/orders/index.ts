import type { Routes } from "../http";

export { newOrderNumber, type Order, type OrderRequest, placeOrder } from "./record";

export const routes: Routes = {};
