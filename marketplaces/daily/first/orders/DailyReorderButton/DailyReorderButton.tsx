import { useRef, useState } from "react";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { getDefaultApiError } from "../../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../../src/api/showGenericError";
import { I18n } from "../../../../../src/i18n/I18n";
import { Button } from "../../../../../src/kit/Button";
import { Image, type ImageSource } from "../../../../../src/kit/Image";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { useIsHere } from "../../../../../src/utils/useIsHere";
import { reorder } from "./reorder";

interface Props {
  orderNumber: string;
  /** The cart holds the order's products. */
  onSuccess?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  icon?: () => ImageSource;
  loaderColor?: string;
}

/** Puts all that was in an order into the cart again. */
export function DailyReorderButton(props: Props) {
  const { orderNumber, onSuccess, style, textStyle, icon, loaderColor } = props;
  const [isLoading, setLoading] = useState(false);
  const isAtWork = useRef(false);
  const isHere = useIsHere();

  const press = async () => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    setLoading(true);
    try {
      if ((await reorder(orderNumber)) && isHere()) onSuccess?.();
    } catch (failure) {
      if (isHere()) showGenericError(getDefaultApiError(failure));
    }
    isAtWork.current = false;
    setLoading(false);
  };
  const getIcon = typeof icon === "function" ? icon : ThemeManager.icons.dailyReorder;
  return (
    <Button
      title={I18n.t("reorder")}
      isLoading={isLoading}
      loaderColor={loaderColor}
      onPress={() => void press()}
      renderBefore={() => (isLoading ? null : <Image source={getIcon()} style={styles.icon} />)}
      style={[styles.button, style]}
      textStyle={[styles.text, textStyle]}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    minHeight: 44,
    borderWidth: 1,
    borderColor: "$accentColor",
    borderRadius: 8,
  },
  icon: { width: 18, height: 18 },
  text: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
});
