/*
 * Gives settings sections their common frame: a heading with the title, a change button and an
 * optional control, then the content.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Button } from "../../../../../src/kit/Button";
import { Loader } from "../../../../../src/kit/Loader";
import { Text } from "../../../../../src/kit/Text";
import { styles } from "./styles";

interface Props {
  title: string;
  /** Absent where nothing can be changed, or not here. */
  onChange?: () => void;
  /** Stands beside the title. */
  control?: ReactNode;
  /**
   * Draws the loader last, over heading and content, which both stay mounted beneath it.
   */
  isLoading?: boolean;
  children?: ReactNode;
}

/**
 * The button's spoken label adds the title, so that equal buttons of several sections can be told
 * apart by ear.
 */
export const SettingsSection = ({ title, onChange, control, isLoading = false, children }: Props) => (
  <View style={styles.section}>
    <View style={styles.heading}>
      <Text allowFontScaling accessibilityRole="header" style={styles.sectionTitle}>
        {title}
      </Text>
      <Button
        title={I18n.t("change")}
        accessibilityLabel={`${I18n.t("change")}: ${title}`}
        onPress={onChange}
        textStyle={styles.change}
      />
      {control}
    </View>
    {children}
    {isLoading ? <Loader style={styles.veil} /> : null}
  </View>
);
