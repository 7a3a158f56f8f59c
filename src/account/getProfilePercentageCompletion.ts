interface Profile {
  firstName?: string;
  lastName?: string;
  gender?: string;
  nationality?: string;
  birthday?: string;
  phoneNumber?: string;
}

const worth: Readonly<Record<keyof Profile, number>> = {
  firstName: 10,
  lastName: 10,
  gender: 10,
  nationality: 10,
  birthday: 20,
  phoneNumber: 20,
};

/** How complete a profile is, in per cent. An account alone makes a fifth. */
export const getProfilePercentageCompletion = (profile: Profile): number =>
  Object.entries(worth).reduce(
    (sum, [item, share]) => sum + (profile[item as keyof Profile] ? share : 0),
    20,
  );
