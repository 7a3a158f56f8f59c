// The game's server compares these words exactly.

/** How a video reaches the player. */
export const StreamType = Object.freeze({ Live: "live", VOD: "VOD" });

export const ZURSubscriptionStatusType = Object.freeze({
  NotSubscribed: "not_subscribed",
  Pending: "pending",
  Confirmed: "confirmed",
});

/** The kinds of the game's pages, as its links name them. */
export const ZURScreenType = Object.freeze({
  HowToPlay: "howtoplay",
  Game: "game",
  Rewards: "rewards",
  Static: "static",
});

/** What a match is to the customer who may predict it. */
export const ZURMatchStatusType = Object.freeze({
  PredictNow: "Predict now",
  NotPredicted: "Not predicted",
  Locked: "Locked",
  Predicted: "Predicted",
  Lost: "Lost",
  Won: "Won",
});

export const ZURDayStatusType = Object.freeze({ Past: "Past", Present: "Present", Future: "Future" });

/** A level beside the one that the customer is on. */
export const ZURLevelStatusType = Object.freeze({ Previous: "previous", Current: "current", Next: "next" });

/** The lowest first. */
export const ZURLevelTitleType = Object.freeze({
  Rookie: "Rookie",
  Pro: "Pro",
  Star: "Star",
  Captain: "Captain",
  Master: "Master",
  Legend: "Legend",
  GOAT: "G.O.A.T.",
});
