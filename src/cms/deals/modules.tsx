import type { Modules } from "../moduleTable";

export const modules: Modules = {};
