export { EMITag, type EMITagProps } from "./EMITag";
