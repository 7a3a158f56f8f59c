/*
 * Keeps a horizontal scroll view and the entry it stands on in step. `makeLoop` gives the order of
 * entries with the copies that close a loop; scroll events pass through `onScroll` to `follow`,
 * which answers with a new current entry or a jump from a copy to its slide. `show` then redraws
 * and tells the owner. A turn by itself only scrolls: the events it causes move the current entry
 * and schedule the next turn. The position lives in plain fields, not in React state, so changes
 * to it need `forceUpdate`.
 */
import { Component, type ReactElement, type ReactNode } from "react";
import {
  AccessibilityInfo,
  Animated,
  AppState,
  I18nManager,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from "react-native";
import type { AdRecord } from "../../analytics/AnalyticsAds";
import { ThemeManager } from "../../theme/ThemeManager";
import { debounce } from "../../utils/debounce";
import { ViewableItemsHandler } from "../ViewableItemsHandler";
import { Viewability } from "../VirtualList/Viewability";
import { follow, isCopy, type Loop, makeLoop, pageOf } from "./loop";
import { PageDots, type PageDotsProps } from "./PageDots";
import { SliderItem } from "./SliderItem";

/**
 * `count` and `current` are left out because the carousel works them out for its dots.
 */
export interface SliderProps extends Omit<PageDotsProps, "count" | "current"> {
  views: readonly ReactElement[];
  /** The ads behind the slides. */
  data?: readonly (AdRecord | null | undefined)[];
  /**
   * Takes effect from two slides on; a single one doesn't loop.
   */
  infinite?: boolean;
  autoScroll?: boolean;
  /** The carousel is on the screen; it never moves by itself elsewhere. */
  isViewable?: boolean;
  /** The current slide stands in the middle, and those beside it are smaller. */
  isHighlighted?: boolean;
  /** Slides narrower than the carousel, one at a time. */
  isSlideSizeScrolling?: boolean;
  itemWidth?: number;
  effectiveScreenWidth?: number;
  slideSpacing?: number;
  /**
   * Has no effect on a highlighted carousel, whose padding centres the slide.
   */
  sliderLeftPadding?: number;
  shouldShowPageIndicator?: boolean;
  sliderContentContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Gets a page, not an entry of the list. With three slides in a one-way loop, a slow scroll onto
   * the closing copy gives 3, and the jump back gives 0.
   */
  onVisibleSlideChange?: (page: number) => void;
  onSlide?: (index: number) => void;
  isTrackable?: boolean;
  /**
   * Read once, when the carousel is created; a later change has no effect.
   */
  waitForInteraction?: boolean;
  children?: ReactNode;
}

/**
 * Milliseconds that a slide stands before the next turn.
 */
const shown = 3000;
const untilAtRest = 250;

/** A carousel. It can loop, and turn its own pages while someone can see them. */
export class Slider extends Component<SliderProps> {
  private readonly tracker = new ViewableItemsHandler({
    isHorizontal: true,
    waitForInteraction: this.props.waitForInteraction,
  });
  private readonly listeners = this.tracker.viewabilityConfigCallbackPairs.map(
    (pair) => new Viewability(pair),
  );
  /**
   * The raw offset of the scroll view, which in right-to-left layouts runs against `offset`. It
   * begins at the first slide, so that highlighted slides have the right size from the first
   * drawing.
   */
  private readonly scrollX = new Animated.Value(this.offsetOf(this.loop.first));
  private list: ScrollView | null = null;
  /**
   * Distance scrolled from the first entry in reading direction, so entry n stands at n *
   * pageLength in both layouts.
   */
  private offset = this.loop.first * this.pageLength;
  private isAppActive = true;
  /** Someone is on a slide with the keyboard: it doesn't leave them. */
  private hasFocus = false;
  private prefersStillness = false;
  /**
   * Set only while a turn is pending; `advance` relies on that to keep to one timer.
   */
  private turn: ReturnType<typeof setTimeout> | undefined;
  private jumping: number | undefined;
  private subscriptions: { remove(): void }[] = [];
  private advanceAgain = debounce(() => this.advance(), untilAtRest);

  /** The entry of the list that is shown; unknown until a loop stands on its first slide. */
  private currentSlide: number | undefined;

  override componentDidMount(): void {
    this.subscriptions = [
      AppState.addEventListener("change", (state) => {
        this.isAppActive = state === "active";
        this.advanceOrStop();
      }),
      AccessibilityInfo.addEventListener("reduceMotionChanged", (isReduced) => {
        this.prefersStillness = isReduced;
        this.advanceOrStop();
      }),
    ];
    this.start();
    // The answer comes later. If motion is unwanted, this cancels a turn that was already
    // scheduled.
    void AccessibilityInfo.isReduceMotionEnabled().then((isReduced) => {
      this.prefersStillness = isReduced;
      this.advanceOrStop();
    });
  }

  override componentDidUpdate(previous: SliderProps): void {
    // Loops are built anew on each use, so they are compared by kind and length. `start` redraws
    // and comes back here with equal props, which ends the round.
    const before = makeLoop(previous.views.length, Boolean(previous.infinite), isSnapping(previous));
    const isOther = before.kind !== this.loop.kind || before.entries.length !== this.loop.entries.length;
    // What is hidden, such as behind a closed tab, can't be scrolled to its first slide.
    const isRevealed = this.props.isViewable && !previous.isViewable;
    if (isOther || (isRevealed && this.currentSlide === undefined)) this.start();
    // Safe to repeat after each update: a pending turn keeps its time.
    this.advanceOrStop();
  }

  /**
   * The timer, the debounced call and the frame would otherwise still run and scroll or redraw a
   * carousel that is gone.
   */
  override componentWillUnmount(): void {
    this.stop();
    this.advanceAgain.cancel();
    if (this.jumping !== undefined) cancelAnimationFrame(this.jumping);
    for (const subscription of this.subscriptions) subscription.remove();
    for (const listener of this.listeners) listener.dispose();
  }

  /** The entry of the list that is shown. */
  getCurrentSlideView(): number {
    return this.currentSlide ?? this.loop.first;
  }

  /**
   * Takes an entry of the list, not a page, and may get a fraction from `jump`. It only scrolls;
   * the current entry changes when `onScroll` or `jump` calls `show`.
   */
  setCurrentSliderView(entry: number, isAnimated = true): void {
    this.list?.scrollTo({ x: this.offsetOf(entry), y: 0, animated: isAnimated });
  }

  private get loop(): Loop {
    return makeLoop(this.props.views.length, Boolean(this.props.infinite), isSnapping(this.props));
  }

  private get width(): number {
    // A width of 0 also falls back to the screen's width.
    return this.props.effectiveScreenWidth || ThemeManager.metrics.screenWidth();
  }

  private get slideWidth(): number {
    return this.props.itemWidth || this.width;
  }

  /**
   * The distance between two neighbouring entries, such as 280 + 10 = 290. Offsets, snapping and
   * positions must all use it.
   */
  private get pageLength(): number {
    return this.slideWidth + (this.props.slideSpacing ?? 0);
  }

  private get padding(): { paddingStart: number; paddingEnd: number } {
    const { isHighlighted, slideSpacing = 0, sliderLeftPadding = 0 } = this.props;
    const spare = this.width - this.slideWidth;
    // The last slide already has its spacing behind it, so that is taken off the end. For 280 in
    // 358 with spacing 10 this gives 39 and 29, and the last entry can stand in the middle too.
    if (isHighlighted) return { paddingStart: spare / 2, paddingEnd: Math.max(0, spare / 2 - slideSpacing) };
    // Room for the last entry to reach its own offset: 160 in 358 with spacing 8 needs 198 - 8 =
    // 190. Without it the list would end early.
    const end = this.loop.kind === "twoWay" ? Math.max(0, spare - sliderLeftPadding - slideSpacing) : 0;
    return { paddingStart: sliderLeftPadding, paddingEnd: end };
  }

  /** Phones count offsets from the left, also where the first slide stands at the right. */
  private offsetOf(entry: number): number {
    const offset = entry * this.pageLength;
    if (!I18nManager.isRTL) return offset;
    const { paddingStart, paddingEnd } = this.padding;
    // Eight entries of 290 with padding 39 and 29 are 2388 long, so entry 2 stands at 2388 - 358 -
    // 580 = 1450. `onScroll` turns that back into 580.
    const length = paddingStart + this.loop.entries.length * this.pageLength + paddingEnd;
    return Math.max(0, length - this.width - offset);
  }

  private start(): void {
    const { first, kind } = this.loop;
    this.offset = first * this.pageLength;
    // A two-way loop must first scroll to its third entry, and the scroll event confirms that it
    // got there. The others start at 0, where no event need come.
    this.currentSlide = kind === "twoWay" ? undefined : first;
    this.forceUpdate();
    this.setCurrentSliderView(first, false);
    this.reportSeen();
  }

  private onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    this.offset = I18nManager.isRTL
      ? contentSize.width - layoutMeasurement.width - contentOffset.x
      : contentOffset.x;
    // A loop first scrolls to its first slide by itself.
    const hasStarted = this.currentSlide !== undefined;
    // Only scrolls after the start count as interaction; the flag is read before `show` can set
    // the current slide.
    if (hasStarted) for (const listener of this.listeners) listener.recordInteraction();
    this.reportSeen();

    // Both lengths lose their fractions and the result keeps one decimal, so an offset of 579.6
    // with pages of 290 gives exactly 2. A one-way loop needs this, as it jumps only at a whole
    // position.
    const position = Math.round((10 * Math.trunc(this.offset)) / Math.trunc(this.pageLength)) / 10;
    const step = follow(this.loop, position, this.currentSlide);
    if (!step) return;
    if ("jumpTo" in step) this.jump(step.jumpTo);
    else this.show(step.current);
    // Each step drops the pending turn, so a drag is never cut short by it. The wait begins again
    // once the scrolling has rested.
    this.stop();
    this.advanceAgain();
  };

  private jump(to: number): void {
    // More events can come from the copy before the frame does; the first jump stands.
    if (this.jumping !== undefined) return;
    this.jumping = requestAnimationFrame(() => {
      this.jumping = undefined;
      this.setCurrentSliderView(to, false);
      // With four slides, position 6.2 jumps to 2.2, and the current entry becomes 2.
      this.show(Math.round(to));
    });
  }

  private show(entry: number): void {
    const { currentSlide } = this;
    // Many scroll events fall on the same entry; they cause no redraw.
    if (entry === currentSlide) return;
    this.currentSlide = entry;
    this.forceUpdate();
    const page = pageOf(this.loop, entry);
    // A copy and its slide are one to the customer.
    const isSame = currentSlide !== undefined && page === pageOf(this.loop, currentSlide);
    if (!isSame) this.props.onVisibleSlideChange?.(page);
  }

  private get mayAdvance(): boolean {
    // Without `isViewable` the carousel counts as visible.
    const { autoScroll, isViewable = true } = this.props;
    const isWanted = Boolean(autoScroll) && isViewable && this.isAppActive;
    return isWanted && !this.prefersStillness && !this.hasFocus;
  }

  private advanceOrStop(): void {
    if (this.mayAdvance) this.advance();
    else this.stop();
  }

  /**
   * Focus events bubble up from the slides. When focus moves from one slide to another, the blur
   * may schedule a turn and the focus that follows cancels it.
   */
  private keepWithFocus(hasFocus: boolean): void {
    this.hasFocus = hasFocus;
    this.advanceOrStop();
  }

  private advance(): void {
    // A second call while a turn is pending does nothing, so it can't put that turn off.
    if (!this.mayAdvance || this.turn !== undefined) return;
    this.turn = setTimeout(() => {
      this.turn = undefined;
      const next = this.getCurrentSlideView() + 1;
      // At the last entry nothing scrolls, so no scroll event schedules another turn, and a
      // carousel without a loop comes to rest.
      if (next < this.loop.entries.length) this.setCurrentSliderView(next);
    }, shown);
  }

  private stop(): void {
    clearTimeout(this.turn);
    // A number left here would make `advance` believe that a turn is still pending.
    this.turn = undefined;
  }

  private reportSeen(): void {
    const { paddingStart } = this.padding;
    const { slideWidth, width, offset } = this;
    // Tells the listeners how much of each entry, copies included, lies within the width. At
    // offset 580 with padding 39 and pages of 290, entry 2 starts at 39 and is seen whole; entry 1
    // starts at -251, so 29 of its 280 show, about 10 percent.
    const rows = this.loop.entries.map((_slide, index) => {
      const start = paddingStart + index * this.pageLength - offset;
      const part = Math.min(start + slideWidth, width) - Math.max(start, 0);
      return { item: index, key: String(index), index, percent: (100 * Math.max(0, part)) / slideWidth };
    });
    for (const listener of this.listeners) listener.update(rows);
  }

  override render(): ReactNode {
    const { views, data, isHighlighted, isTrackable, onSlide, slideSpacing } = this.props;
    const { shouldShowPageIndicator = true, sliderContentContainerStyle, children } = this.props;
    const { indicatorStyle, activeIndicatorStyle, indicatorColor, indicatorActiveColor, pagerStyle } =
      this.props;
    const look = { indicatorStyle, activeIndicatorStyle, indicatorColor, indicatorActiveColor, pagerStyle };
    const { loop } = this;
    // On the closing copy of a one-way loop this equals the number of slides; the remainder taken
    // for the dots turns it into 0.
    const page = pageOf(loop, this.getCurrentSlideView());
    return (
      <View onFocus={() => this.keepWithFocus(true)} onBlur={() => this.keepWithFocus(false)}>
        <Animated.ScrollView
          ref={(list: ScrollView | null) => {
            this.list = list;
          }}
          horizontal
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: this.scrollX } } }], {
            useNativeDriver: true,
            listener: this.onScroll,
          })}
          contentOffset={{ x: this.offsetOf(loop.first), y: 0 }}
          contentContainerStyle={[sliderContentContainerStyle, this.padding]}
          {...(isSnapping(this.props)
            ? { snapToInterval: this.pageLength, disableIntervalMomentum: true }
            : { pagingEnabled: true })}
        >
          {loop.entries.map((slide, index) => (
            <SliderItem
              key={index}
              ref={(item) => {
                // Stored by entry, with the same index as the rows in `reportSeen`, so a copy and
                // its slide stay apart.
                this.tracker.itemsRefs[index] = item;
              }}
              index={slide}
              isFirst={index === loop.first}
              isCopy={isCopy(loop, index)}
              data={data?.[slide]}
              isTrackable={isTrackable}
              onSlide={onSlide}
              slideWidth={this.slideWidth}
              slideSpacing={slideSpacing}
              scrollX={isHighlighted ? this.scrollX : undefined}
              scrollOffset={this.offsetOf(index)}
            >
              {views[slide]}
            </SliderItem>
          ))}
        </Animated.ScrollView>
        {children}
        {shouldShowPageIndicator && (
          <PageDots {...look} count={views.length} current={page % (views.length || 1)} />
        )}
      </View>
    );
  }
}

/**
 * Decides both the kind of loop and how the list stops: at intervals of one slide, or by whole
 * pages.
 */
const isSnapping = ({ isHighlighted, isSlideSizeScrolling }: SliderProps) =>
  Boolean(isHighlighted || isSlideSizeScrolling);
