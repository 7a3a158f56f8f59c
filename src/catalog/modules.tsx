import type { Modules } from "../cms/moduleTable";
import { Recommendations } from "./Recommendations";

export const modules: Modules = { recommendedProducts: (inputs) => <Recommendations {...inputs} /> };
