import type {FlavourConfig} from '#/core/config/setupConfig';

/** What this edition changes in the modules' sections. Lists replace the section's list whole. */
export const overrides: NonNullable<FlavourConfig['overrides']> = {};
