/** The word for each number of stars, from one to five. */
export const ratingWords = [
  "food_rating_very_bad",
  "food_rating_bad",
  "food_rating_average",
  "food_rating_good",
  "food_rating_amazing",
] as const;
