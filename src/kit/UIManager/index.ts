export { type HeaderOffset, UIManager } from "./UIManager";
