export { StreamPlayer, type StreamPlayerHandle } from "./StreamPlayer";
