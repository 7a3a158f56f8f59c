import { platform } from "../../../../platform";
import { ThemeManager } from "../../../theme/ThemeManager";
import { isExternalUrl } from "../../../utils/isExternalUrl";
import type { Frame } from "../../CmsPage";
import { EmptyRow } from "../../ModuleWrapper";

export interface ExternalVideoRow extends Frame {
  /** A page that holds the video. */
  videoUrl?: string;
  /** Height in per cent of the width. */
  ratio?: number | string;
}

/** Asks the page to play the video where it stands; phones would fill the screen. */
function playingInline(address: string): string {
  const [page = "", ...fragment] = address.split("#");
  const url = `${page}${page.includes("?") ? "&" : "?"}playsinline=1`;
  return [url, ...fragment].join("#");
}

/** A video of another site, which plays inside the page. */
export function ExternalVideoModule({ data }: { data: ExternalVideoRow }) {
  const { videoUrl, ratio, moduleHeader } = data;
  // Other addresses could hold a script or a file of the phone.
  if (!videoUrl || !ratio || !isExternalUrl(videoUrl)) return <EmptyRow />;
  const { WebView } = platform.views;
  const width = ThemeManager.metrics.screenWidth();
  const height = Math.floor((width * (Number.parseFloat(String(ratio)) || 0)) / 100);
  return (
    <WebView
      source={{ uri: playingInline(videoUrl) }}
      title={moduleHeader?.titleText}
      allowsInlineMediaPlayback
      style={{ width, height }}
    />
  );
}
