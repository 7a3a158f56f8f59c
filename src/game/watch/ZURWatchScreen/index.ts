export { ZURWatchScreen as default } from "./ZURWatchScreen";
