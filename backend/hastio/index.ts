import type { Routes } from "../http";
import { routes as baskets } from "./basketRoutes";
import { routes as cards } from "./cards";
import { routes as catalog } from "./catalog";
import { routes as orders } from "./orderRoutes";

/** The stores around the corner. */
export const routes: Routes = { ...catalog, ...baskets, ...orders, ...cards };
