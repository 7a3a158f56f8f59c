/*
 * Drives one animated number between 0 and 1 and hands each change to a callback. Left alone it
 * runs to 1, jumps to 0 and loops; a touch stops it, a drag sets it directly, and a release lets
 * it glide to rest before the slow turn resumes. `start` stops the motion before it, so two never
 * pull at the number together. The hook ties playing and stopping to the visibility of the screen.
 */
import { useMemo } from "react";
import { Animated, Easing, PanResponder } from "react-native";
import { useStillness } from "../../kit/useStillness";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { debounce } from "../../utils/debounce";
import { drag, type Fling, fling } from "./panorama";

/** Milliseconds for one turn, by itself and when flung. */
const TURN = 25_000;
const QUICK_TURN = 500;
const REST = 200;

/** Turns a panorama slowly while its screen is in sight, and lets a finger pull and fling it. */
class Panorama {
  /** Its length on the screen. */
  length = 1;
  /** Moves only by hand. */
  isStill = false;
  private readonly progress = new Animated.Value(0);
  private current = 0;
  private grabbedAt = 0;
  private motion: Animated.CompositeAnimation | undefined;
  /**
   * Has to stand before `gestures`, which reads it while the fields are being set up.
   */
  private readonly playSoon = debounce(() => this.play(), REST);

  constructor(show: (progress: number) => void) {
    this.progress.addListener(({ value }) => {
      this.current = value;
      show(value);
    });
  }

  /**
   * The first lap covers only what is left: from 0.75 it takes 0.25 * 25000 = 6250 ms, which keeps
   * the speed of the full laps that follow.
   */
  play(): void {
    if (this.isStill) return;
    this.start(this.move(1, Math.trunc((1 - this.current) * TURN)), () => {
      this.progress.setValue(0);
      this.start(Animated.loop(this.move(1, TURN)));
    });
  }

  stop(): void {
    this.playSoon.cancel();
    this.motion?.stop();
  }

  readonly gestures = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: () => {
      this.stop();
      this.grabbedAt = this.current;
    },
    onPanResponderMove: (_, { dx }) => this.progress.setValue(drag(this.grabbedAt, dx, this.length)),
    onPanResponderRelease: (_, { dx, vx }) => {
      const way = fling(this.current, dx, vx);
      // Moving left raises the progress: from 0.8 at a velocity of -1.2 the landing is 1.16, so it
      // runs on to 1, starts again at 0 and settles at 0.16.
      if (way.turns > 0 && vx < 0) this.turnTo(way);
      else this.settle(way);
    },
    onPanResponderTerminate: this.playSoon,
  }).panHandlers;

  /** Past the end and on, as often as the fling carries it. */
  private turnTo(way: Fling): void {
    const toEnd = this.move(1, Math.trunc((1 - this.current) * QUICK_TURN));
    this.start(toEnd, () => {
      this.progress.setValue(0);
      if (way.turns > 1) this.turnTo({ ...way, turns: way.turns - 1 });
      else this.settle(way);
    });
  }

  private settle({ target, duration }: Fling): void {
    this.start(this.move(target, duration, Easing.out(Easing.exp)), this.playSoon);
  }

  private move(toValue: number, duration: number, easing = Easing.linear): Animated.CompositeAnimation {
    return Animated.timing(this.progress, { toValue, duration, easing, useNativeDriver: false });
  }

  private start(motion: Animated.CompositeAnimation, onArrive?: () => void): void {
    this.motion?.stop();
    this.motion = motion;
    // A motion that was stopped reports `finished` as false, so a grab or a newer motion also
    // drops what was to follow.
    motion.start(({ finished }) => finished && onArrive?.());
  }
}

/**
 * `show` is taken from the first render; a different function passed later is not picked up.
 */
export function usePanorama(show: (progress: number) => void): Panorama {
  const isStill = useStillness();
  // biome-ignore lint/correctness/useExhaustiveDependencies: one panorama for the life of the screen
  const panorama = useMemo(() => new Panorama(show), []);
  useVisibleEffect(() => {
    panorama.isStill = isStill;
    panorama.play();
    return () => panorama.stop();
  }, [panorama, isStill]);
  return panorama;
}
