/*
 * Offers a button that opens the product's model in the AR viewer. It renders nothing without a
 * model or where canShowModels says no. The button shows as loading from the press until the
 * viewer calls back.
 */
import { useState } from "react";
import { canShowModels } from "../../device/canShowModels";
import { ARViewManager } from "../../engagement/ARViewManager";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { useIsHere } from "../../utils/useIsHere";

interface Props {
  /** The address of the product's model. */
  model?: string;
  canonicalUrl?: string;
}

/** Places the product in the customer's room. It floats over the pictures. */
export function ModelButton({ model, canonicalUrl = "" }: Props) {
  // Both hooks stand before the early return, as React needs the same hooks in each render even if
  // the model arrives later.
  const [isOpening, setOpening] = useState(false);
  const isHere = useIsHere();
  if (!model || !canShowModels()) return null;
  const open = () => {
    setOpening(true);
    // The address gets exactly one slash in front: "p/1" and "//p/1" both become "/p/1", and a
    // missing one becomes "/". The callback asks isHere first, since the button may have gone by
    // the time it runs.
    ARViewManager.showARModel(
      model,
      `/${canonicalUrl.replace(/^\/+/, "")}`,
      () => isHere() && setOpening(false),
    );
  };
  return (
    <Button
      title={I18n.t("view_in_room")}
      isLoading={isOpening}
      onPress={open}
      renderBefore={() => <Image source={ThemeManager.icons.viewInRoom()} style={styles.icon} />}
      style={styles.button}
      textStyle={styles.text}
    />
  );
}

/**
 * With start in place of left, the button changes sides with the reading direction.
 */
const styles = StyleSheet.create({
  button: {
    position: "absolute",
    start: 16,
    bottom: 40,
    flexDirection: "row",
    gap: 6,
    height: 36,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: "$whiteColor",
    boxShadow: "0 1px 6px rgba(29, 30, 36, 0.2)",
  },
  icon: { width: 20, height: 20 },
  text: { fontSize: 13, fontWeight: "600" },
});
