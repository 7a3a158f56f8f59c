export { ZURHomeScreen as default } from "./ZURHomeScreen";
