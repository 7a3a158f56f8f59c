/*
 * Draws one store as a card that can be pressed: banner, gradient, logo, name and arrow. The card
 * only hands the store's path to `onPress`; where that leads is up to the list around it.
 */
import { platform } from "../../../platform";
import { Image } from "../../kit/Image";
import { ImageCDN } from "../../kit/ImageCDN";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { StoreInfo } from "../../navigation/storeInfo";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  store: StoreInfo;
  onPress: (path: string) => void;
}

export function StoreCard({ store, onPress }: Props) {
  const { storeUrl, settings } = store;
  // Without settings the three are undefined and the card is still drawn.
  const { name, bannerUrl, logo } = settings ?? {};
  // Read on render, so the platform's views needn't be there when this module loads.
  const { Gradient } = platform.views;
  // The gradient shares the banner's style and follows it, so as to lie over the picture. A store
  // without a path gives a disabled card.
  return (
    <Touchable
      accessibilityLabel={name}
      disabled={!storeUrl}
      onPress={() => storeUrl && onPress(storeUrl)}
      style={styles.card}
    >
      <Image source={bannerUrl} resizeMode="cover" style={styles.banner} />
      <Gradient colors={["rgba(0,0,0,0.15)", "rgba(0,0,0,0.65)"]} style={styles.banner} />
      <ImageCDN imageKey={logo} type="cms" resizeMode="cover" style={styles.logo} />
      <Text allowFontScaling numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      <Image source={ThemeManager.icons.arrowRightWhite()} style={styles.arrow} />
    </Touchable>
  );
}
