export { ImageSearchButton } from "./ImageSearchButton";
