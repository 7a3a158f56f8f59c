export { ZURHowToPlayScreen as default } from "./ZURHowToPlayScreen";
