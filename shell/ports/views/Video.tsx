import { useEffect, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import type { VideoProps } from "../../../platform";
import { netUrl } from "../../network";

/** Streams need a player of their own where the browser has none; it is loaded for them alone. */
async function attachStream(video: HTMLVideoElement, address: string, onError?: () => void) {
  const { default: Hls } = await import("hls.js/light");
  const player = new Hls();
  player.on(Hls.Events.ERROR, (_event, { fatal }) => {
    if (fatal) onError?.();
  });
  player.loadSource(new URL(address, window.location.href).href);
  player.attachMedia(video);
  return player;
}

const fits = { cover: "cover", contain: "contain", stretch: "fill" } as const;

export default function Video(props: VideoProps) {
  const {
    ref,
    source,
    poster,
    paused = false,
    muted,
    repeat,
    controls,
    resizeMode = "contain",
    style,
  } = props;
  const element = useRef<HTMLVideoElement>(null);
  const onError = useRef(props.onError);
  onError.current = props.onError;
  const address = netUrl(typeof source === "string" ? source : source.uri);

  useEffect(() => {
    const video = element.current;
    if (!video) return;
    const isStream = /\.m3u8(?:$|\?)/.test(address);
    if (!isStream || video.canPlayType("application/vnd.apple.mpegurl")) {
      video.src = address;
      return () => {
        video.removeAttribute("src");
        video.load();
      };
    }
    const player = attachStream(video, address, () => onError.current?.());
    player.catch(() => onError.current?.());
    return () => {
      player.then((attached) => attached.destroy()).catch(() => undefined);
    };
  }, [address]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new source starts anew
  useEffect(() => {
    const video = element.current;
    if (!video) return;
    if (paused) {
      video.pause();
      return;
    }
    video.play().catch((error: unknown) => {
      // Browsers start only silent videos before the page was touched.
      if (!(error instanceof DOMException) || error.name !== "NotAllowedError") return;
      video.muted = true;
      video.play().catch(() => undefined);
    });
  }, [paused, address]);

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      if (element.current) element.current.currentTime = seconds;
    },
  }));

  return (
    <View style={style}>
      <video
        ref={element}
        playsInline
        muted={muted}
        loop={repeat}
        controls={controls}
        poster={poster ? netUrl(poster) : undefined}
        onLoadStart={props.onLoadStart}
        onLoadedMetadata={({ currentTarget: { duration, videoWidth: width, videoHeight: height } }) =>
          props.onLoad?.({ duration, naturalSize: { width, height } })
        }
        onTimeUpdate={({ currentTarget: { currentTime } }) => props.onProgress?.({ currentTime })}
        onEnded={props.onEnd}
        onError={(event) => event.currentTarget.getAttribute("src") && props.onError?.()}
        style={{ position: "absolute", inset: 0, width: "100%", height: "100%", objectFit: fits[resizeMode] }}
      />
    </View>
  );
}
