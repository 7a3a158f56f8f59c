/*
 * Shows the strength indicator once for each of the four scores, so that bars and labels can be
 * compared.
 */
import type { Story } from "../gallery";
import { PasswordStrengthIndicator } from "./PasswordStrengthIndicator";

export default {
  title: "PasswordStrengthIndicator",
  states: ([0, 1, 2, 3] as const).map((score) => ({
    name: `Score ${score}`,
    render: () => <PasswordStrengthIndicator score={score} />,
  })),
} satisfies Story;
