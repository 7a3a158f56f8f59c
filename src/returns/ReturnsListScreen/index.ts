export { ReturnsListScreen as default } from "./ReturnsListScreen";
