import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { Platform, View } from "react-native";
import { platform, type SecuredVideoHandle, type SecuredVideoProps } from "../../../platform";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { fill } from "../../theme/fill";

export interface StreamPlayerHandle extends Pick<SecuredVideoHandle, "play" | "pause" | "startCasting"> {
  /** Answers whether it filled the screen. */
  leaveFullScreen(): boolean;
}

interface Props extends Omit<SecuredVideoProps, "ref" | "onReady" | "onPictureInPicture" | "onFullscreen"> {
  ref: Ref<StreamPlayerHandle>;
  /** False until the page has been scrolled to it. */
  isReached?: boolean;
  /** Groups of the player's own controls that aren't offered. */
  hiddenControls?: readonly string[];
  /** Lies over the player until it is ready. */
  loader?: ReactNode;
}

/**
 * The phone's player for streams. It rests while the customer is elsewhere, but for a video in a window of its own or
 * in full screen.
 */
export function StreamPlayer({ ref, isReached = true, hiddenControls, loader, style, ...props }: Props) {
  const player = useRef<SecuredVideoHandle>(null);
  const isPipActive = useRef(false);
  const isFullScreen = useRef(false);
  const isSeen = useRef(false);
  const [isReady, setReady] = useState(false);

  const act = (name: "play" | "pause") => {
    if (!isPipActive.current && !isFullScreen.current) player.current?.[name]();
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: it acts on the player as it is then
  useVisibleEffect(() => {
    if (!isReached) return undefined;
    const show = (isShown: boolean) => {
      isSeen.current = isShown;
      const change = () => act(isShown ? "play" : "pause");
      // Android draws the screen first.
      if (Platform.OS === "android") requestAnimationFrame(change);
      else change();
    };
    show(true);
    return () => show(false);
  }, [isReached]);
  useEffect(
    () => () => {
      if (isFullScreen.current) platform.application.lockOrientation("portrait");
    },
    [],
  );

  useImperativeHandle(ref, () => ({
    play: () => act("play"),
    pause: () => act("pause"),
    startCasting: (content) => player.current?.startCasting(content),
    leaveFullScreen() {
      const isLeft = isFullScreen.current;
      // Some players tell at once that they have left it.
      if (isLeft) player.current?.setFullscreen(false);
      return isLeft;
    },
  }));

  const { SecuredVideo } = platform.views;
  return (
    <View style={style}>
      <SecuredVideo
        {...props}
        ref={player}
        style={fill}
        onReady={() => {
          setReady(true);
          player.current?.setVisibility(false, hiddenControls ?? []);
          // It starts by itself, and may have come late.
          if (!isSeen.current) act("pause");
        }}
        onPictureInPicture={(isActive) => {
          isPipActive.current = isActive;
        }}
        onFullscreen={(isFull) => {
          isFullScreen.current = isFull;
          platform.application.lockOrientation(isFull ? "landscape" : "portrait");
        }}
      />
      {isReady ? null : loader}
    </View>
  );
}
