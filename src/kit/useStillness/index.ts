export { useStillness } from "./useStillness";
