export { VideoInfo } from "./VideoInfo";
