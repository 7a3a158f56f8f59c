/*
 * Draws one pill above a listing, either a plain button or a switch. A switch shows its new state
 * from the press on, with a loader and closed to further presses, until the parent calls back.
 * From then on isSelected alone decides how it looks.
 */
import { useState } from "react";
import { Image, type ImageSource } from "../../../../src/kit/Image";
import { Loader } from "../../../../src/kit/Loader";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { useIsHere } from "../../../../src/utils/useIsHere";
import type { OnLoadDone } from "../InstantListingContent";

interface Props {
  title: string;
  isSelected: boolean;
  icon?: ImageSource;
  endIcon?: ImageSource;
  /** A press switches it, and calls back once the listing has followed. */
  isToggle?: boolean;
  /**
   * A switch stays disabled until onDone is called, so the parent must call it after a failure
   * too.
   */
  onPress: (onDone: OnLoadDone) => void;
}

export function InstantCatalogFilterPill({ title, isSelected, icon, endIcon, isToggle, onPress }: Props) {
  /** What was pressed looks so at once. */
  const [wanted, setWanted] = useState<boolean>();
  // Undefined means that nothing is under way; true and false are both states being waited for.
  const isLoading = wanted !== undefined;
  // With isSelected true, a press sets wanted to false and the pill looks off at once. The ??
  // matters here: with || that false would fall back to true.
  const isOn = wanted ?? isSelected;
  const isHere = useIsHere();
  const press = () => {
    // A plain button leaves wanted undefined and so never shows the loader.
    if (isToggle) setWanted(!isSelected);
    // Clearing wanted hands the look back to isSelected, so if the listing didn't follow, the pill
    // returns to its old state. The pill may be gone by then, hence the question first.
    onPress(() => {
      if (isHere()) setWanted(undefined);
    });
  };
  return (
    <Touchable
      accessibilityLabel={title}
      accessibilityRole={isToggle ? "checkbox" : "button"}
      {...(isToggle && { "aria-checked": isOn })}
      disabled={isLoading}
      onPress={press}
      style={[styles.pill, isOn && styles.selected]}
    >
      {icon ? <Image source={icon} style={styles.icon} /> : null}
      <Text style={[styles.title, isOn && styles.selectedTitle]}>{title}</Text>
      {isLoading ? (
        <Loader size={12} color={ThemeManager.colors.instantHighlightBlue()} />
      ) : endIcon ? (
        <Image source={endIcon} style={styles.endIcon} />
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    height: 32,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  selected: { borderColor: "$instantHighlightBlue", backgroundColor: "$instantFadedBlueColor" },
  icon: { width: 14, height: 14 },
  endIcon: { width: 10, height: 10 },
  title: { fontSize: 13 },
  selectedTitle: { fontWeight: "600" },
});
