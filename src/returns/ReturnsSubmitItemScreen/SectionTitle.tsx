import { Text } from "../../kit/Text";
import { styles } from "./styles";

/** `note` says what is expected, such as "(optional)". */
export const SectionTitle = ({ title, note }: { title: string; note?: string }) => (
  <Text accessibilityRole="header" style={styles.title}>
    {title}
    {note ? <Text style={styles.titleNote}> {note}</Text> : null}
  </Text>
);
