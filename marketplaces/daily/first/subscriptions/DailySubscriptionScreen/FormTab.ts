/**
 * Names the form's two tabs, as values and as a union type under the same name.
 */
export const FormTab = { SUBSCRIPTION: "subscription", SCHEDULE: "schedule" } as const;
export type FormTab = (typeof FormTab)[keyof typeof FormTab];
