export { ZURPlayer } from "./ZURPlayer";
