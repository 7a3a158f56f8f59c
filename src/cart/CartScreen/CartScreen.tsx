/*
 * Puts the cart screen together: the body with its snack bar, the checkout bar below and the
 * membership toast. useCartScreen supplies what the body needs, and everything drawn sits in
 * StillWhileCovered, which holds back redrawing while another screen is on top.
 */
import { View } from "react-native";
import { useStore } from "react-redux";
import { SnackBarAnimated } from "../../kit/SnackBarAnimated";
import { VIPToast } from "../../membership/VIPToast";
import { StillWhileCovered } from "../../navigation/StillWhileCovered";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import type { AppStore } from "../../store/appStore";
import { CartBody } from "./CartBody";
import { CheckoutBar } from "./CheckoutBar";
import { startCheckout } from "./startCheckout";
import { styles } from "./styles";
import { useCartScreen } from "./useCartScreen";

/** The main shop's cart. */
export const CartScreen: ScreenComponent = ({ navigator, componentId }: ScreenProps) => {
  const store = useStore() as AppStore;
  const screen = useCartScreen(navigator, componentId);
  // The body and the bar share this one function, so checkout starts the same way from a
  // question's answer and from the button.
  const checkOut = () => startCheckout(navigator, store);
  return (
    <StillWhileCovered navigator={navigator}>
      <View style={styles.screen}>
        <View style={styles.body}>
          <CartBody {...screen} navigator={navigator} onCheckout={checkOut} />
          <SnackBarAnimated />
        </View>
        <CheckoutBar onCheckout={checkOut} />
        <VIPToast />
      </View>
    </StillWhileCovered>
  );
};
