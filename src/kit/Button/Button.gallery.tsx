/*
 * Shows the button in the gallery with a title, while loading, and with an icon alone.
 */
import { ThemeManager } from "../../theme/ThemeManager";
import type { Story } from "../gallery";
import { Image } from "../Image";
import { Button } from "./Button";

/**
 * Does nothing, yet it must be passed: Button returns null when onPress is not a function.
 */
const press = () => undefined;

export default {
  title: "Button",
  states: [
    { name: "Title", render: () => <Button title="View all" onPress={press} /> },
    { name: "Loading", render: () => <Button title="View all" onPress={press} isLoading /> },
    {
      name: "Icon",
      render: () => (
        <Button accessibilityLabel="Share" onPress={press}>
          <Image source={ThemeManager.icons.sharePLP()} style={{ width: 24, height: 24 }} />
        </Button>
      ),
    },
  ],
} satisfies Story;
