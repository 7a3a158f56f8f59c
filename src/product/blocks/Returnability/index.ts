export { Returnability, type ReturnabilityProps } from "./Returnability";
