/*
 * Joins the route tables of all reviews; for an equal path the later table wins.
 */
import type { Routes } from "../http";
import { routes as afterOrder } from "./afterOrder";
import { routes as firstGeneration } from "./firstGeneration";
import { routes as lists } from "./lists";

export const routes: Routes = { ...lists, ...afterOrder, ...firstGeneration };
