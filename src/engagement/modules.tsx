import type { Modules } from "../cms/moduleTable";
import { VideoStreamingModule } from "./VideoStreamingModule";

export const modules: Modules = {
  videoStreamingModule: (inputs) => <VideoStreamingModule {...inputs} />,
};
