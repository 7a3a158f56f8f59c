/*
 * Turns a type and optional overrides into one set of words, picture and action, then hands it to
 * the look of the current marketplace. The render method leaves early for a hidden view or a
 * custom one; otherwise it merges the props over the type's standard data. The chosen look is
 * drawn first, and the caller's children follow it in the same container.
 */
import { Component, type ComponentType, type ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { byMarketplace } from "../../marketplace/byMarketplace";
import { Marketplace } from "../../marketplace/Marketplace";
import type { MarketplaceContext } from "../../marketplace/MarketplaceContext";
import type { ImageSource } from "../Image";
import { DailyEmptyView } from "./DailyEmptyView";
import { FoodEmptyView } from "./FoodEmptyView";
import { InstantEmptyView } from "./InstantEmptyView";
import type { LookProps } from "./LookProps";
import { MoneyEmptyView } from "./MoneyEmptyView";
import { styles } from "./styles";
import { type EmptyViewType, type EmptyViewTypeData, TYPES, typeData } from "./typeData";
import { ZarnEmptyView } from "./ZarnEmptyView";

export type { EmptyViewType };

export interface EmptyViewProps {
  /** Without one the view speaks of a failure. */
  type?: EmptyViewType | "";
  title?: string;
  message?: string;
  buttonText?: string;
  image?: () => ImageSource;
  buttonAction?: () => void;
  isVisible?: boolean;
  style?: StyleProp<ViewStyle>;
  renderCustomView?: () => ReactNode;
  renderChildren?: () => ReactNode;
}

/** Nothing to show, or a failure: says so in the marketplace's look, with a picture and a way on. */
export class EmptyView extends Component<EmptyViewProps> {
  static TYPES = TYPES;
  static override contextType = Marketplace.context;
  static defaultProps = { isVisible: true };

  getTypeData(type?: EmptyViewType | ""): EmptyViewTypeData {
    return typeData(type);
  }

  renderEmptyViewBasedOnMarketplace(look: LookProps): ReactNode {
    // The money check comes before the marketplace lookup, so it wins whatever byMarketplace would
    // choose.
    const context = this.context as MarketplaceContext;
    if (context.isMoney()) return <MoneyEmptyView {...look} />;
    // Within this method the name View means the chosen look and hides the React Native View that
    // render uses.
    const View = byMarketplace<ComponentType<LookProps> | undefined>({
      default: undefined,
      zarn: ZarnEmptyView,
      grocery: DailyEmptyView,
      daily: DailyEmptyView,
      food: FoodEmptyView,
      instant: InstantEmptyView,
    });
    if (View) return <View {...look} />;
    // A marketplace without a look of its own draws one among the children, or leaves it to the main shop's.
    return this.props.renderChildren ? null : <ZarnEmptyView {...look} />;
  }

  override render(): ReactNode {
    const { isVisible, type, title, message, buttonText, image, buttonAction } = this.props;
    const { renderCustomView, renderChildren, style } = this.props;
    if (!isVisible) return null;
    // A custom view replaces the container too, so style and renderChildren have no effect beside
    // it.
    if (typeof renderCustomView === "function") return renderCustomView();
    const standard = this.getTypeData(type);
    // The merge uses ||, so an empty string counts as absent: a title of "" still shows the
    // standard title.
    return (
      <View style={[styles.container, style]}>
        {this.renderEmptyViewBasedOnMarketplace({
          title: title || standard.title,
          message: message || standard.message,
          buttonText: buttonText || standard.buttonText,
          image: image || standard.image,
          buttonAction,
          buttonAligned: standard.buttonAligned,
        })}
        {renderChildren?.()}
      </View>
    );
  }
}
