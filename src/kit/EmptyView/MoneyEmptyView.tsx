import { View } from "react-native";
import { Image } from "../Image";
import type { LookProps } from "./LookProps";
import { Texts, WayOn } from "./parts";
import { moneyStyles, styles } from "./styles";

export function MoneyEmptyView({ image, ...rest }: LookProps) {
  return (
    <View style={styles.column}>
      <Image source={image?.()} style={styles.picture} />
      <Texts {...rest} titleStyle={moneyStyles.title} />
      <WayOn {...rest} />
    </View>
  );
}
