export { VideoStreamingModule } from "./VideoStreamingModule";
