/*
 * Opens a product with choices as a modal: it loads the product, shows the state of the load, and
 * then leaves the content to CustomizedProduct. The two share one animated offset, which the
 * content's scrolling sets and the header's opacity follows.
 */
import { useRef } from "react";
import { Animated, View } from "react-native";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { InstantModalHeader } from "../../InstantModalHeader";
import { type OpenedInstantProduct, useInstantProduct } from "../../product/useInstantProduct";
import { CustomizedProduct } from "./CustomizedProduct";

export interface InstantCustomizationScreenProps extends ScreenProps, OpenedInstantProduct {
  /**
   * The line's fields below are missing when the product is added for the first time.
   */
  parentNavigator?: ScreenNavigator;
  /** The line of the cart that is chosen anew: how many there are, its code, and its choices. */
  qtyInCart?: number;
  /**
   * Counts together with qtyInCart: with both, that line is changed; otherwise a new one is added.
   */
  itemCode?: string;
  modifiersInCart?: readonly string[];
}

/** A product that is made ready the way the customer chooses. */
export function InstantCustomizationScreen(props: InstantCustomizationScreenProps) {
  const { navigator } = props;
  const { data, screenState, message, retry } = useInstantProduct(props);
  // Kept in a ref so that header and content use the same value through all renders; a new one
  // would cut the header off from the scrolling.
  const offset = useRef(new Animated.Value(0)).current;
  const close = () => void navigator.dismissModal();
  // The header's opacity is 0 up to an offset of 50, 0.5 at 52.5, and 1 from 55 on; the clamp
  // keeps it within 0 and 1. The content mounts once there is data, which it needs because it
  // derives its first selection on mounting.
  return (
    <View style={styles.screen}>
      <InstantModalHeader
        title={data?.title}
        onClose={close}
        opacity={offset.interpolate({ inputRange: [50, 55], outputRange: [0, 1], extrapolate: "clamp" })}
      />
      <FeedbackView state={screenState} errorView={{ message, buttonAction: retry }} offsetHeader="none">
        {() => (data ? <CustomizedProduct {...props} product={data} offset={offset} close={close} /> : null)}
      </FeedbackView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: "$statusBarHeight", backgroundColor: "$whiteColor" },
});
