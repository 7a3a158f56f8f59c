export { FatalErrorScreen, FatalErrorScreen as default } from "./FatalErrorScreen";
