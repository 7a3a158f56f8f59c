/*
 * Plays a Lottie document, given as an object or by address, as SVG within a box. A change of
 * content, looping or fitting destroys the player's item and builds another after an asynchronous
 * read. The handle may be used before that item exists, so refs keep the wish to play and the
 * sought moment, which are applied once it has been made. Where the system asks for reduced
 * motion, nothing runs and a still frame is shown.
 */
import type { AnimationItem } from "lottie-web";
import player from "lottie-web/build/player/lottie_light";
import { useEffect, useImperativeHandle, useMemo, useRef } from "react";
import { View } from "react-native";
import type { VectorAnimationProps } from "../../../platform";
import { netUrl } from "../../network";

interface Bodymovin {
  assets?: { p?: unknown; u?: unknown; e?: number }[];
}

const addressOf = (source: VectorAnimationProps["source"]): string | undefined =>
  "uri" in source && typeof source.uri === "string" ? source.uri : undefined;

async function read(source: VectorAnimationProps["source"]): Promise<Bodymovin> {
  const uri = addressOf(source);
  // The player writes into what it plays.
  if (uri === undefined) return structuredClone(source) as Bodymovin;
  const answer = await fetch(uri);
  if (!answer.ok) throw new Error(`No animation at ${uri}`);
  return answer.json();
}

/** Pictures that the document only points to. */
function redirectPictures(animation: Bodymovin): Bodymovin {
  for (const asset of animation.assets ?? []) {
    // Embedded pictures stay as they are, as do assets without a file name, such as nested
    // compositions.
    if (asset.e === 1 || typeof asset.p !== "string") continue;
    asset.p = netUrl(`${asset.u ?? ""}${asset.p}`);
    // An empty folder and `e` at 1 make the player take `p` as the full address, with no folder
    // put before it.
    asset.u = "";
    asset.e = 1;
  }
  return animation;
}

/**
 * Frames count from 0, so of 60 frames progress 1 shows frame 59 and 0.5 shows 29.5. The `true`
 * marks the number as a frame, not a time.
 */
const seek = (item: AnimationItem, progress: number) =>
  item.goToAndStop(progress * Math.max(0, item.totalFrames - 1), true);

const isStill = () => window.matchMedia?.("(prefers-reduced-motion: reduce)").matches ?? false;

/** The light player has no code that could run a document's scripts. */
export default function VectorAnimation(props: VectorAnimationProps) {
  const { ref, source, autoPlay = false, loop = true, speed = 1, resizeMode = "contain", style } = props;
  const box = useRef<HTMLDivElement>(null);
  const animation = useRef<AnimationItem | undefined>(undefined);
  /** Also holds for an animation that is still to come. */
  const plays = useRef(autoPlay);
  // The progress last sought, kept for an item that is built later.
  const moment = useRef<number | undefined>(undefined);
  const handlers = useRef(props);
  handlers.current = props;
  // A new object with equal content gives the same text, and so leaves the running animation
  // alone.
  const key = useMemo(() => addressOf(source) ?? JSON.stringify(source), [source]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: an equal address or document is the same animation
  useEffect(() => {
    let isGone = false;
    read(source)
      .then((document) => {
        // The read may end after the cleanup, when an item built here would have nobody to destroy
        // it.
        if (isGone || !box.current) return;
        const still = isStill();
        const item = player.loadAnimation({
          container: box.current,
          renderer: "svg",
          loop: loop && !still,
          autoplay: plays.current && !still,
          animationData: redirectPictures(document),
          rendererSettings: {
            preserveAspectRatio: resizeMode === "cover" ? "xMidYMid slice" : "xMidYMid meet",
          },
        });
        animation.current = item;
        item.setSpeed(speed);
        item.addEventListener("complete", () => handlers.current.onAnimationFinish?.());
        if (moment.current !== undefined) seek(item, moment.current);
        // With reduced motion, what should have played shows its last frame. Without a loop it
        // also reports its end here, since no playing will bring the `complete` event.
        if (!still || !plays.current) return;
        seek(item, 1);
        if (!loop) handlers.current.onAnimationFinish?.();
      })
      .catch(() => {
        if (!isGone) handlers.current.onError?.();
      });
    return () => {
      isGone = true;
      animation.current?.destroy();
      animation.current = undefined;
    };
  }, [key, loop, resizeMode]);

  // Apart from the building effect, so that a new speed doesn't start the animation over.
  useEffect(() => animation.current?.setSpeed(speed), [speed]);

  useImperativeHandle(ref, () => ({
    play() {
      plays.current = true;
      // With reduced motion only the wish is noted.
      if (!isStill()) animation.current?.play();
    },
    pause() {
      plays.current = false;
      animation.current?.pause();
    },
    reset() {
      plays.current = false;
      animation.current?.goToAndStop(0, true);
    },
    seek(progress) {
      plays.current = false;
      moment.current = progress;
      if (animation.current) seek(animation.current, progress);
    },
  }));

  return (
    // A press on what is drawn anew while the finger is down would be lost.
    <View pointerEvents="none" style={style} onLayout={props.onLayout}>
      <div ref={box} aria-hidden="true" style={{ width: "100%", height: "100%" }} />
    </View>
  );
}
