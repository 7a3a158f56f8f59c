/*
 * Shows the membership banner across the width of the screen and hands a press to `goToVipUrl`.
 * Both addresses are read from the checkout's state, so the banner turns up once its picture's
 * address is stored there.
 */
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { goToVipUrl } from "../../vip/goToVipUrl";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";

/** What the membership is advertised with. */
export function VIPBanner({ checkout }: CheckoutPartProps) {
  const { vipBannerUrl, vipUrl } = useCheckoutState(checkout);
  // With a picture but no `vipUrl` the banner is still drawn, but can't be pressed.
  if (!vipBannerUrl) return null;
  return (
    <Touchable
      accessibilityLabel={I18n.t("food_membership")}
      disabled={!vipUrl}
      onPress={() => goToVipUrl({ source: "page_checkout", vipBannerUrl }, vipUrl ?? "")}
    >
      <Image source={{ uri: vipBannerUrl }} resizeMode="contain" style={styles.banner} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { width: "$screenWidth", aspectRatio: 6 },
});
