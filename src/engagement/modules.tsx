import type { Modules } from "../cms/moduleTable";
import { VideoStreamingModule } from "./VideoStreamingModule";

export const modules = {
  videoStreamingModule: (inputs) => <VideoStreamingModule {...inputs} />,
} satisfies Modules;
