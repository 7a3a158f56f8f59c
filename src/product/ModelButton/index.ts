export { ModelButton } from "./ModelButton";
