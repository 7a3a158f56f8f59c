import { useEffect, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import type { SecuredVideoProps } from "../../../platform";
import { netUrl } from "../../network";
import { playAloudOrSilently, playSource } from "./playSource";

type Item = SecuredVideoProps["config"]["playlist"][number];

/** Streaming servers read the token from the address. */
function addressOf({ file, hdnts }: Item): string {
  const address = netUrl(file);
  if (!hdnts) return address;
  return `${address}${address.includes("?") ? "&" : "?"}hdnts=${encodeURIComponent(hdnts)}`;
}

/**
 * The browser's own player. It has no advertising, and its controls come whole: the groups that the app hides
 * stay, but for picture-in-picture.
 */
export default function SecuredVideo(props: SecuredVideoProps) {
  const { ref, config, style } = props;
  const element = useRef<HTMLVideoElement>(null);
  const handlers = useRef(props);
  handlers.current = props;
  const [item] = config.playlist;
  const poster = item?.image ?? config.offlineImage;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a renewed token is no new video
  useEffect(() => {
    const video = element.current;
    if (!video) return;
    if (!item?.file) {
      handlers.current.onSetupError?.({ error: "The playlist is empty", code: 0 });
      return;
    }
    const fail = () =>
      handlers.current.onError?.({ error: "The stream stopped", code: video.error?.code ?? 0 });
    const stop = playSource(video, addressOf(item), fail);
    if (handlers.current.config.autostart) void playAloudOrSilently(video);
    return stop;
  }, [item?.file]);

  useEffect(() => {
    const video = element.current;
    if (!video) return;
    const events = new AbortController();
    const { signal } = events;
    const tell = (isActive: boolean) => () => handlers.current.onPictureInPicture?.(isActive);
    video.addEventListener("enterpictureinpicture", tell(true), { signal });
    video.addEventListener("leavepictureinpicture", tell(false), { signal });
    const tellSize = () => handlers.current.onFullscreen?.(document.fullscreenElement === video);
    video.addEventListener("fullscreenchange", tellSize, { signal });
    video.remote?.addEventListener("connecting", () => handlers.current.onCast?.(), { signal });
    return () => events.abort();
  }, []);

  useImperativeHandle(ref, () => ({
    play: () => void (element.current && playAloudOrSilently(element.current)),
    pause: () => element.current?.pause(),
    stop() {
      if (!element.current) return;
      element.current.pause();
      element.current.currentTime = 0;
    },
    setFullscreen(isFullscreen) {
      // A browser enters it only when the customer has just pressed something.
      if (isFullscreen) element.current?.requestFullscreen?.().catch(() => undefined);
      else if (document.fullscreenElement) void document.exitFullscreen();
    },
    setVisibility() {},
    /** The browser casts by itself as soon as it has been asked to. */
    startCasting() {},
  }));

  return (
    <View style={style}>
      {/* biome-ignore lint/a11y/useMediaCaption: streams bring their own captions */}
      <video
        ref={element}
        playsInline
        controls
        disablePictureInPicture={!config.pipEnabled}
        poster={poster ? netUrl(poster) : undefined}
        onLoadedMetadata={props.onReady}
        onPlay={props.onPlay}
        onPause={(event) => !event.currentTarget.ended && props.onPause?.()}
        onEnded={props.onComplete}
        onError={({ currentTarget: { error } }) =>
          error && props.onError?.({ error: error.message, code: error.code })
        }
        style={{ position: "absolute", inset: 0, width: "100%", height: "100%", background: "#000" }}
      />
    </View>
  );
}
