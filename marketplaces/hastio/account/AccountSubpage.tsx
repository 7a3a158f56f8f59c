import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { ScreenView } from "../../../src/kit/ScreenView";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTAccountHeader } from "./HTAccountHeader";

interface AccountSubpageProps {
  navigator: ScreenNavigator;
  title: string;
  children: ReactNode;
  /** Stays in view. */
  footer?: ReactNode;
}

/** A page behind the account tab. */
export const AccountSubpage = ({ navigator, title, children, footer }: AccountSubpageProps) => (
  <ScreenView offsetHeader="statusbar">
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <HTAccountHeader navigator={navigator} title={title} />
      {children}
    </ScrollView>
    {footer}
  </ScreenView>
);

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
