import type { ModuleInputs, Modules } from "../cms/moduleTable";
import { VideoStreamingModule } from "./VideoStreamingModule";
import type { VideoStreamRow } from "./VideoStreamingModule/VideoStream";

/** A row that comes again with another video begins anew. */
function videoStreaming(inputs: ModuleInputs) {
  const { url, videoId }: VideoStreamRow = inputs.item;
  return <VideoStreamingModule key={[url, videoId].join()} {...inputs} />;
}

export const modules = {
  videoStreamingModule: videoStreaming,
} satisfies Modules;
