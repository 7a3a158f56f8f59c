/*
 * Plays a video in the browser's own element, with `playSource` attaching the address and handing
 * back its cleanup. Two effects share the element: the first attaches the source, the second
 * starts or pauses it. React runs them in that order, so a new address is attached before playing
 * is asked for.
 */
import { useEffect, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import type { VideoProps } from "../../../platform";
import { netUrl } from "../../network";
import { playAloudOrSilently, playSource } from "./playSource";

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
  // Holds the latest handler, so that a new function from the parent doesn't attach the source
  // again.
  const onError = useRef(props.onError);
  onError.current = props.onError;
  const address = netUrl(typeof source === "string" ? source : source.uri);

  useEffect(
    () => (element.current ? playSource(element.current, address, () => onError.current?.()) : undefined),
    [address],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new source starts anew
  useEffect(() => {
    const video = element.current;
    if (!video) return;
    // Runs for a new address too: with `paused` still false, nothing else would start the next
    // video.
    if (paused) video.pause();
    else void playAloudOrSilently(video);
  }, [paused, address]);

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      if (element.current) element.current.currentTime = seconds;
    },
  }));

  // The element's own errors are passed on only while it has a `src` attribute, so one that comes
  // without it is not reported.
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
