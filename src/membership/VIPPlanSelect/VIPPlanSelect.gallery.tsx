/*
 * Supplies the gallery with sample states of the membership's plan tiles, code box and
 * server-styled button. The plan tiles keep real state, so tapping them switches the choice, while
 * the other samples are fixed and their handlers do nothing.
 */
import { useState } from "react";
import type { Story } from "../../kit/gallery";
import { CodeBox } from "../CodeBox";
import { TouchpointButton } from "../TouchpointButton";
import { VIPPlanSelect } from "./VIPPlanSelect";

const nothing = () => undefined;
/**
 * The keys serve as plan codes and as part of the picture's address; the values are read out as
 * labels.
 */
const names = { one_year: "A year, AED 149", one_month: "A month, AED 19" };

/**
 * The plan named by "own" is disabled and so looks faded. The month plan starts chosen, so its
 * tile reports itself once on creation, which sets the value already held.
 */
function Plans({ own }: { own?: string }) {
  const [chosen, setChosen] = useState<string | undefined>("one_month");
  return Object.entries(names).map(([code, label]) => (
    <VIPPlanSelect
      key={code}
      imageUrl={`https://cdn.zarn.example/membership/en/AE/${code}/30.png`}
      ratio={62}
      collapsedPct={0.42}
      label={label}
      planCode={code}
      isSelected={code === chosen}
      showSelection
      disabled={code === own}
      selectPlan={setChosen}
    />
  ));
}

const Code = ({ isCopied, isOutlined }: { isCopied: boolean; isOutlined?: boolean }) => (
  <CodeBox
    code="LAYLA60"
    copyText="Copy"
    copiedText="Copied"
    isCopied={isCopied}
    isOutlined={isOutlined}
    onCopy={nothing}
  />
);
/**
 * Spread into both button samples, so they differ in text and loading state but not in colour.
 */
const violet = { color: "#5039B8", textColor: "#FFFFFF" };

export default {
  title: "Membership",
  isWide: true,
  states: [
    { name: "Plans to choose from", render: () => <Plans /> },
    { name: "One of them is the customer's", render: () => <Plans own="one_year" /> },
    { name: "A code to copy", render: () => <Code isCopied={false} isOutlined /> },
    { name: "Copied", render: () => <Code isCopied /> },
    {
      name: "A button of the server's",
      render: () => <TouchpointButton button={{ text: "Stay a member", ...violet }} onPress={nothing} />,
    },
    {
      name: "At work",
      render: () => (
        <TouchpointButton button={{ text: "Get my code", ...violet }} isLoading onPress={nothing} />
      ),
    },
  ],
} satisfies Story;
