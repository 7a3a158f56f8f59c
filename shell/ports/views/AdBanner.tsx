import { useEffect } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { AdBannerProps } from "../../../platform";
import { say } from "../say";

/** The outside ad service can't be reached: a quiet placeholder of the first size that was asked for. */
export function AdBanner(props: AdBannerProps) {
  const { sizes, style, onSizeChange, onAdLoaded, onAdFailed } = props;
  const [width = 0, height = 0] = (sizes[0] ?? "").split("x").map(Number);
  const isKnown = width > 0 && height > 0;

  // biome-ignore lint/correctness/useExhaustiveDependencies: one ad per size
  useEffect(() => {
    if (!isKnown) {
      onAdFailed?.();
      return;
    }
    onSizeChange?.({ width, height });
    onAdLoaded?.();
  }, [width, height]);

  if (!isKnown) return null;
  return (
    <View style={[styles.ad, { height }, style]}>
      <Text style={styles.text}>{say("Advertisement", "إعلان")}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ad: { alignItems: "center", justifyContent: "center", backgroundColor: "#eef1f6", maxWidth: "100%" },
  text: { color: "#5c6270", fontSize: 13 },
});
