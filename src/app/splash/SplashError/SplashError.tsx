import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Button } from "../../../kit/Button";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { useAppSelector } from "../../../store/AppHooks";
import { MoveToZarnButton } from "../../../switcher/MoveToZarnButton";
import { ThemeManager } from "../../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  isBelowSwitcher: boolean;
  onRetry: () => void;
}

/** Looks the same in every marketplace: the one that failed to load may have no look yet. */
export function SplashError({ isBelowSwitcher, onRetry }: Props) {
  const message = useAppSelector(({ whoami }) => whoami.message);
  return (
    <View style={[styles.container, isBelowSwitcher && styles.belowSwitcher]}>
      <Image source={ThemeManager.images.emptyError()} style={styles.picture} resizeMode="contain" />
      <Text accessibilityRole="alert" style={styles.message}>
        {message || I18n.t("common_something_went_wrong")}
      </Text>
      <Button title={I18n.t("retry")} onPress={onRetry} style={styles.retry} textStyle={styles.retryText} />
      <MoveToZarnButton style={styles.move} />
    </View>
  );
}
