/*
 * Draws the membership's icon from a picture address in the loyalty banners and opens the
 * subscription screen on a press. Without an address, or unless the flag is exactly true, it draws
 * nothing.
 */
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Touchable } from "../../kit/Touchable";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";

const HEIGHT = 26;

/** The membership's sign, and the way to its page. */
export function VIPGlobalInfoIcon({ navigator }: { navigator: ScreenNavigator }) {
  const misc = useAppSelector(({ customer }) => customer.loyalty?.banners?.misc);
  // The ratio is the width in percent of the height: 250 gives 26 * 250 / 100 = 65 wide, and a
  // missing one gives a square of 26.
  const { homepageIcon, homepageIconRatio = 100, showHomepageIcon } = misc ?? {};
  if (!homepageIcon || showHomepageIcon !== true) return null;
  const open = () =>
    void oneAtATime(navigator).push({ screen: "zarn.VIPSubscriptionScreen", passProps: { source: "/" } });
  return (
    <Touchable accessibilityLabel={I18n.t("membership_name")} onPress={open}>
      <Image
        source={{ uri: homepageIcon }}
        resizeMode="contain"
        style={{ width: (HEIGHT * homepageIconRatio) / 100, height: HEIGHT }}
      />
    </Touchable>
  );
}
