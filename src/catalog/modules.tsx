/*
 * Links the module name recommendedProducts to its component, handing the module's inputs on as
 * props.
 */
import type { Modules } from "../cms/moduleTable";
import { RecommendedProducts } from "./RecommendedProducts";

export const modules = {
  recommendedProducts: (inputs) => <RecommendedProducts {...inputs} />,
} satisfies Modules;
