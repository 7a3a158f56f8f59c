export { renderIf } from "./renderIf";
