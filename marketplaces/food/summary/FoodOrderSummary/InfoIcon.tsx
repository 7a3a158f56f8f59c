import { Image } from "../../../../src/kit/Image";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

interface InfoIconProps {
  tooltipText?: string;
  collapsed?: boolean;
}

/** Says that there is more to read, or that it can be closed again. */
export function InfoIcon({ tooltipText, collapsed = true }: InfoIconProps) {
  if (!tooltipText) return null;
  const { productFlagInfo, productFlagInfoClose } = ThemeManager.icons;
  return <Image source={(collapsed ? productFlagInfo : productFlagInfoClose)()} style={styles.icon} />;
}

const styles = StyleSheet.create({
  icon: { width: 16, height: 16, tintColor: "$foodSlateGray" },
});
