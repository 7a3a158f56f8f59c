import { useRef, useState } from "react";
import type { VideoHandle, VideoProps } from "../../../../platform";
import { CartActions } from "../../../../src/cart/CartActions";
import { closeModals } from "../../../../src/navigation/closeModals";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppDispatch, useAppSelector } from "../../../../src/store/AppHooks";

interface Options {
  screenSize: "small" | "large";
  /** That of the home, where the page behind the video opens. */
  homeNavigator: ScreenNavigator;
  /** In seconds. */
  startAt?: number;
  onEnd?: () => void;
}

/** The video that comes with the cart, in either of its players. Once it is closed it doesn't come back. */
export function useHomeVideo({ screenSize, homeNavigator, startAt = 0, onEnd }: Options) {
  const dispatch = useAppDispatch();
  const { videoUrl, linkUrl, aspectRatio, code = "" } = useAppSelector(({ cart }) => cart.homeVideo) ?? {};
  const player = useRef<VideoHandle>(null);
  const [isClosed, setClosed] = useState(false);
  const [isLoading, setLoading] = useState(true);
  const [isMuted, setMuted] = useState(screenSize === "small");
  const [isAtEnd, setAtEnd] = useState(false);
  const [videoDuration, setVideoDuration] = useState(0);
  const [currentTime, setCurrentTime] = useState(startAt);

  /** A video that breaks has no more to show than one that is over. */
  const end = () => {
    setAtEnd(true);
    setLoading(false);
    onEnd?.();
  };
  const leave = (closeMethod: "cross" | "learn") => {
    setClosed(true);
    dispatch(CartActions.dailyCloseHomeVideo(code, { screenSize, closeMethod, timeElapsed: currentTime }));
    return closeModals();
  };
  return {
    videoUrl: isClosed ? undefined : videoUrl,
    linkUrl,
    /** Height by width. */
    aspectRatio: Number(aspectRatio) || 0,
    isLoading,
    isMuted,
    toggleSound: () => setMuted(!isMuted),
    isAtEnd,
    currentTime,
    timeLeft: isAtEnd || videoDuration === 0 ? undefined : Math.max(0, videoDuration - currentTime),

    close: () => void leave("cross"),
    learnMore: async () => {
      await leave("learn");
      void homeNavigator.push({ screen: "zarn.DynamicLoaderScreen", passProps: { unstructured: linkUrl } });
    },
    hide: () => setClosed(true),
    /** Goes on where another player has stopped. */
    resume: (time: number) => {
      setCurrentTime(time);
      setAtEnd(false);
      setClosed(false);
    },

    video: {
      ref: player,
      source: videoUrl ?? "",
      muted: isMuted,
      resizeMode: "contain",
      onLoadStart: () => setLoading(true),
      onLoad: ({ duration }) => {
        if (currentTime > 0) player.current?.seek(currentTime);
        setVideoDuration(Math.round(duration));
        setLoading(false);
      },
      onProgress: (progress) => setCurrentTime(Math.round(progress.currentTime)),
      onEnd: end,
      onError: end,
    } satisfies VideoProps,
  };
}

export type HomeVideo = ReturnType<typeof useHomeVideo>;
