/*
 * Shows the header in three states over one fixed overview. The first two go through a small
 * wrapper that holds the chosen language, so that the pills react to a press. The third has no
 * pills and needs no handlers.
 */
import { useState } from "react";
import type { Story } from "../../kit/gallery";
import { ReviewsType } from "../CustomerReviewsConstants";
import { CustomerReviewHeader } from "./CustomerReviewHeader";

/**
 * The index gives the stars: 103 at index 0 gets 5, 28 at index 4 gets 1. Together the counts make
 * 298, as in the summary.
 */
const overview = {
  summary: { rating: 3.6, count: 298 },
  breakdown: [103, 74, 54, 39, 28].map((count, index) => ({ rating: 5 - index, count })),
  languages: [{ key: "fr", label: "Français" }],
};

function Header({ isLoading, reviewsType }: { isLoading?: boolean; reviewsType?: ReviewsType }) {
  const [language, setLanguage] = useState("xx");
  return (
    <CustomerReviewHeader
      reviewsType={reviewsType}
      reviewsOverview={overview}
      isLoading={isLoading}
      languageFilter={language}
      onChangeLanguageFilter={setLanguage}
      onSort={() => undefined}
    />
  );
}

export default {
  title: "CustomerReviewHeader",
  states: [
    { name: "Of a product", render: () => <Header /> },
    { name: "Of a seller, loading", render: () => <Header reviewsType={ReviewsType.Seller} isLoading /> },
    { name: "In a page", render: () => <CustomerReviewHeader reviewsOverview={overview} showViewmore /> },
  ],
} satisfies Story;
