import { View } from "react-native";
import { Image } from "../Image";
import type { LookProps } from "./LookProps";
import { Texts, WayOn } from "./parts";
import { styles } from "./styles";

export function InstantEmptyView({ image, ...rest }: LookProps) {
  const hasPicture = typeof image === "function";
  return (
    <View style={styles.column}>
      {hasPicture && <Image source={image()} style={styles.picture} resizeMode="contain" />}
      <Texts {...rest} titleStyle={hasPicture ? styles.instantTitle : styles.instantTitleAlone} />
      <WayOn {...rest} />
    </View>
  );
}
