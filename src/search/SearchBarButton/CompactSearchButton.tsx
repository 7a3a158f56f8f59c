import { useEffect, useState } from "react";
import { type Animated, View } from "react-native";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  placeholder: string;
  /** How far the page is scrolled. */
  offset?: Animated.Value;
  onPress: () => void;
}

const WIDENED_FROM = 50;

/** Over the picture at the top of a store's page it is round; further down it takes the width of the page. */
export function CompactSearchButton({ placeholder, offset, onPress }: Props) {
  const [isWidened, setWidened] = useState(false);
  useEffect(() => {
    const id = offset?.addListener(({ value }) => setWidened(value > WIDENED_FROM));
    return () => {
      if (id) offset?.removeListener(id);
    };
  }, [offset]);

  return (
    <View style={styles.anchor}>
      {isWidened && <View style={styles.strip} />}
      <Touchable
        accessibilityLabel={placeholder}
        activeOpacity={1}
        onPress={onPress}
        style={[styles.compact, isWidened && styles.widened]}
      >
        <Image source={ThemeManager.icons.search()} style={isWidened ? styles.icon : styles.plainIcon} />
        {isWidened && (
          <Text numberOfLines={1} style={styles.text}>
            {placeholder}
          </Text>
        )}
      </Touchable>
    </View>
  );
}
