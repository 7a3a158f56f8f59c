/*
 * Draws a row's children while it is in view, and otherwise an empty box of the last measured
 * size, so that the rows around it don't move. Outside calls drive it: onViewableChanged draws at
 * once but blanks after a delay, and onTrackingChange leads to a debounced ad view. The last
 * tracking flag is kept, so that componentDidUpdate can still send the view when the props for it
 * arrive late.
 */
import { PureComponent, type ReactNode } from "react";
import { type LayoutChangeEvent, View } from "react-native";
import { type AdRecord, AnalyticsAds } from "../../analytics/AnalyticsAds";
import { debounce } from "../../utils/debounce";
import type { ViewableRow } from "../ViewableItemsHandler";

export interface OptimizedItemProps {
  index: number;
  /** Rows before this one are drawn from the start. */
  initialVisibleItems?: number;
  initialWidth?: number;
  initialHeight?: number;
  disableOptimization?: boolean;
  item?: AdRecord | null;
  /** The list counts impressions. */
  isParentTrackable?: boolean;
  onVisibilityChange?: (isVisible: boolean) => void;
  onTrackingChange?: (isTrackable: boolean) => void;
  children?: () => ReactNode;
}

const untilBlank = 500;
const untilViewCounts = 500;

/** A row that is drawn while it is on the screen, and a box of its size otherwise. */
export class OptimizedItem
  extends PureComponent<OptimizedItemProps, { isDrawn: boolean }>
  implements ViewableRow
{
  /**
   * Without initialVisibleItems the rows with index 0 to 3 start drawn.
   */
  override state = {
    isDrawn:
      Boolean(this.props.disableOptimization) || this.props.index < (this.props.initialVisibleItems ?? 4),
  };
  private isTrackable = false;
  private hiding: ReturnType<typeof setTimeout> | undefined;
  /**
   * Not in the state, because a new measurement needs no new render: the size matters once the row
   * is blank.
   */
  private size = { width: this.props.initialWidth ?? 10, height: this.props.initialHeight ?? 10 };
  /**
   * Made once for the row; a new function at each render would have a delay of its own and let
   * repeated reports through.
   */
  private trackView = debounce((ads: AdRecord[]) => AnalyticsAds.trackView(ads), untilViewCounts);

  override componentDidUpdate(previous: OptimizedItemProps): void {
    const canReport = ({ item, isParentTrackable }: OptimizedItemProps) =>
      Boolean(item?.viewUrls && isParentTrackable);
    // The addresses may arrive after the row was seen.
    if (this.isTrackable && canReport(this.props) && !canReport(previous)) this.reportView();
  }

  override componentWillUnmount(): void {
    // Otherwise the timer would set the state of a row that is gone.
    clearTimeout(this.hiding);
  }

  onViewableChanged(isViewable: boolean): void {
    clearTimeout(this.hiding);
    if (isViewable) this.draw(true);
    else this.hiding = setTimeout(() => this.draw(false), untilBlank);
  }

  onTrackingChange(isTrackable: boolean): void {
    if (this.props.isParentTrackable && isTrackable) {
      this.reportView();
      this.props.onTrackingChange?.(true);
    }
    // Kept even when nothing was reported, as componentDidUpdate relies on it.
    this.isTrackable = isTrackable;
  }

  private draw(isDrawn: boolean): void {
    if (isDrawn === this.state.isDrawn) return;
    // With disableOptimization the children stay drawn even when the row leaves.
    this.setState({ isDrawn: isDrawn || Boolean(this.props.disableOptimization) });
    this.props.onVisibilityChange?.(isDrawn);
  }

  private reportView(): void {
    this.trackView(this.props.item ? [this.props.item] : []);
  }

  private measure = ({ nativeEvent: { layout } }: LayoutChangeEvent): void => {
    // Nothing has a size while its screen or tab is hidden.
    if (layout.width || layout.height) this.size = { width: layout.width, height: layout.height };
  };

  override render(): ReactNode {
    const { children } = this.props;
    if (!this.state.isDrawn) return <View style={this.size} />;
    return <View onLayout={this.measure}>{typeof children === "function" ? children() : null}</View>;
  }
}
