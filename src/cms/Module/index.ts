export { Module, type ModuleProps } from "./Module";
export { useModuleProducts } from "./useModuleProducts";
