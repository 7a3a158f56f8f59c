export { TipRow, type TipRowProps } from "./TipRow";
