/*
 * Draws the button under a folded grid. The grid owns the fold state, and the button only shows it
 * and calls back on a press.
 */
import { I18n } from "../../../i18n/I18n";
import { Button } from "../../../kit/Button";
import { Marketplace } from "../../../marketplace/Marketplace";
import { ThemeManager } from "../../../theme/ThemeManager";
import { toSentenceCase } from "../../../utils/toSentenceCase";
import { styles } from "./styles";

interface Props {
  isCollapsed: boolean;
  onPress: () => void;
}

/** Opens and closes the rows that a grid keeps back, in the marketplace's own look. */
export function FoldButton({ isCollapsed, onPress }: Props) {
  const text = isCollapsed ? I18n.t("banner_view_more") : I18n.t("banner_show_less");
  // Shared by both looks, so that they announce and behave alike; expanded is the opposite of
  // isCollapsed.
  const state = { accessibilityState: { expanded: !isCollapsed }, onPress };
  // Instant gets underlined capitals and no arrow.
  if (Marketplace.isInstant()) {
    return (
      <Button {...state} title={text.toUpperCase()} style={styles.fold} textStyle={styles.instantFoldText} />
    );
  }
  // The icon is drawn as it is while collapsed and turned by 180 degrees once open.
  const Arrow = ThemeManager.icons.foodPinkArrowDown;
  return (
    <Button
      {...state}
      title={isCollapsed ? toSentenceCase(text) : text}
      style={styles.fold}
      textStyle={styles.foldText}
      renderAfter={() => <Arrow style={isCollapsed ? undefined : styles.turned} />}
    />
  );
}
