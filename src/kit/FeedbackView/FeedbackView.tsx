/*
 * Turns the state of a load into what a screen shows. Banner and body are decided apart: the
 * banner needs a text and a fitting state, while renderBody goes through the states and returns at
 * the first that fits. LOADING, ERROR and RESOLUTION are settled before emptiness is looked at, so
 * emptyView matters only for the states in withContent.
 */
import type { ReactNode } from "react";
import { ScrollView, type StyleProp, View, type ViewStyle } from "react-native";
import { Marketplace } from "../../marketplace/Marketplace";
import { ScreenState } from "../../store/states";
import { EmptyView, type EmptyViewProps } from "../EmptyView";
import { Loader } from "../Loader";
import { ScreenView } from "../ScreenView";
import type { HeaderOffset } from "../UIManager";
import { Banner } from "./Banner";
import { useBeginAnew } from "./BeginAnew";
import { styles } from "./styles";

export interface FeedbackViewProps {
  /** That of the screen's last load. */
  state?: ScreenState;
  /** Called only when the content is due. */
  children?: () => ReactNode;
  message?: string;
  successMessage?: string;
  errorView?: Pick<
    EmptyViewProps,
    "title" | "message" | "image" | "buttonText" | "buttonAction" | "renderChildren"
  > & { errorViewStyle?: StyleProp<ViewStyle> };
  emptyView?: Pick<
    EmptyViewProps,
    "isVisible" | "type" | "title" | "message" | "buttonText" | "buttonAction" | "renderCustomView"
  > & { emptyViewStyle?: StyleProp<ViewStyle> };
  renderResolution?: () => ReactNode;
  /** Instead of the shared loader, in the main shop. */
  renderLoader?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  offsetHeader?: HeaderOffset;
}

/**
 * A screen that tracks no load has the state undefined and shows its children at once. DEFAULT is
 * left out, so its body stays blank.
 */
const withContent: readonly (ScreenState | undefined)[] = [
  undefined,
  ScreenState.SUCCESS,
  ScreenState.RELOADING,
  ScreenState.REFRESHING,
];

/** The body of a screen that loads: loader, failure with retry, empty state or content. */
export function FeedbackView(props: FeedbackViewProps) {
  const { children, errorView, emptyView, renderLoader, renderResolution, style, offsetHeader } = props;
  // Any falsy state, null included, becomes undefined, which withContent accepts.
  const state = props.state || undefined;
  const isEmpty = emptyView?.isVisible === true;
  const bannerText = props.message || props.successMessage;
  // Acts only when the BeginAnew context hands down a new function. Without a provider the context
  // is undefined and this does nothing.
  useBeginAnew(state === ScreenState.ERROR || state === ScreenState.DEFAULT);
  // ERROR and LOADING hide the banner even when there is a text. RELOADING and REFRESHING keep it,
  // as they keep the content.
  const hasBanner = Boolean(bannerText) && state !== ScreenState.ERROR && state !== ScreenState.LOADING;

  const renderBody = () => {
    // Takes the place of the whole body, whereas RELOADING lays its loader over content that
    // stays.
    if (state === ScreenState.LOADING) {
      return Marketplace.isZarn() && renderLoader ? renderLoader() : <Loader style={styles.loader} />;
    }
    if (state === ScreenState.ERROR) {
      // The style is split off because EmptyView takes it under the name style. A missing
      // errorView becomes an empty object, so a failure can be drawn without one.
      const { errorViewStyle, ...view } = errorView ?? {};
      return (
        <ScreenView offsetHeader={offsetHeader}>
          <ScrollView contentContainerStyle={styles.failure}>
            <EmptyView {...view} style={errorViewStyle} />
          </ScrollView>
        </ScreenView>
      );
    }
    if (state === ScreenState.RESOLUTION) {
      return renderResolution ? (
        <ScreenView offsetHeader={offsetHeader}>{renderResolution()}</ScreenView>
      ) : null;
    }
    // Stops DEFAULT before either the empty view or the content is reached.
    if (!withContent.includes(state)) return null;
    if (isEmpty) {
      // While RELOADING or REFRESHING runs, data may still arrive, so the body stays blank.
      // SUCCESS or no state at all goes on to the empty view.
      if (state && state !== ScreenState.SUCCESS) return null;
      const { emptyViewStyle, ...view } = emptyView;
      return (
        <ScreenView offsetHeader={offsetHeader}>
          <EmptyView {...view} style={emptyViewStyle} />
        </ScreenView>
      );
    }
    if (typeof children !== "function") return null;
    // The loader follows the children, so that it lies over them and not beneath.
    return (
      <View style={[styles.content, style]}>
        {children()}
        {state === ScreenState.RELOADING && <Loader style={styles.reloading} />}
      </View>
    );
  };

  return (
    <View style={[styles.container, style]}>
      {hasBanner && (
        <Banner text={bannerText} isSuccess={Boolean(props.successMessage)} offsetHeader={offsetHeader} />
      )}
      {renderBody()}
    </View>
  );
}
