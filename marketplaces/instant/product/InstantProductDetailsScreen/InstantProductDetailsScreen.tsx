/*
 * Shows an instant product in a sheet over the current screen, from loading through failure to the
 * finished page. useInstantProduct supplies the data, the state and the calls that reload or
 * retry, and FeedbackView picks what is drawn for that state. The sheet is closed through the
 * overlay's handle, either by the page inside or by a deep link that leads away from products.
 */
import { useEffect, useRef } from "react";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { InstantProductUrlPrefix } from "../../instantConstants";
import { type OpenedInstantProduct, useInstantProduct } from "../useInstantProduct";
import { InstantProductDetailsV2 } from "./InstantProductDetailsV2";

export interface InstantProductDetailsScreenProps extends ScreenProps, OpenedInstantProduct {
  /** Of the screen beneath, where what is opened from here goes on. */
  parentNavigator?: ScreenNavigator;
}

/** A product of the instant marketplace over the shelf that it stands on. */
export function InstantProductDetailsScreen(props: InstantProductDetailsScreenProps) {
  // The fallback applies only when the prop is undefined. A null is kept and means that there is
  // no screen beneath to open things on.
  const { navigator, parentContext, parentNavigator = parentContext?.parentNavigator } = props;
  const { data, screenState, message, reloadProduct, retry } = useInstantProduct(props);
  const overlay = useRef<OverlayHandle>(null);
  // Subscribes once. The listener reads the overlay through the ref, so it needs no renewal when
  // the screen is drawn again.
  useEffect(() => {
    // Rows beneath a product have links, too. Another product lies over this one, and gives it back.
    const links = EventEmitter.emitter.addListener("deepLink", ({ link }) => {
      // A link to "/now-product/S" leaves this sheet open, while "/cart" closes it.
      if (!link.includes(InstantProductUrlPrefix)) overlay.current?.close();
    });
    // Without this a sheet that is gone would still be called for every link.
    return () => links.remove();
  }, []);
  // Inside, parentNavigator comes after the spread props, so the page gets the resolved one,
  // fallback included.
  return (
    <Overlay
      scrollsItself
      ref={overlay}
      navigator={navigator}
      accessibilityLabel={data?.title}
      animationArbitraryHeight={600}
      childrenContainerStyle={styles.sheet}
    >
      {() => (
        <FeedbackView state={screenState} errorView={{ message, buttonAction: retry }} offsetHeader="none">
          {() =>
            data ? (
              <InstantProductDetailsV2
                {...props}
                parentNavigator={parentNavigator}
                productDetails={data}
                reloadProduct={reloadProduct}
                closeOverlay={() => overlay.current?.close()}
              />
            ) : null
          }
        </FeedbackView>
      )}
    </Overlay>
  );
}

/**
 * The sheet takes 88 percent of the screen: 704 of a height of 800.
 */
const styles = StyleSheet.create({
  sheet: { height: "0.88 * $screenHeight", borderTopStartRadius: 14, borderTopEndRadius: 14 },
});
