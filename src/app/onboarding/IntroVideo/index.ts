export { IntroVideo } from "./IntroVideo";
