import type { Routes } from "../http";
export const routes: Routes = {};
