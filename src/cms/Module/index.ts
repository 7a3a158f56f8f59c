export { Module, type ModuleProps } from "./Module";
