import type { Modules } from "../cms/moduleTable";
import { RecommendedProducts } from "./RecommendedProducts";

export const modules: Modules = { recommendedProducts: (inputs) => <RecommendedProducts {...inputs} /> };
