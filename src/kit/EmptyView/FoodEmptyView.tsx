import { View } from "react-native";
import { Image } from "../Image";
import type { LookProps } from "./LookProps";
import { Texts, WayOn } from "./parts";
import { styles } from "./styles";

export function FoodEmptyView({ image, buttonAligned, ...rest }: LookProps) {
  return (
    <>
      <View style={styles.food}>
        <Image source={image?.()} style={styles.picture} resizeMode="contain" />
        <Texts {...rest} titleStyle={styles.foodTitle} />
        {buttonAligned && <WayOn {...rest} style={styles.foodButton} />}
      </View>
      {!buttonAligned && <WayOn {...rest} style={styles.foodBottomButton} />}
    </>
  );
}
