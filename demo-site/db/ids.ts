/** The name under which other tables refer to an entity's id: `contact_id`, `event_id`, `membership_type_id`. */
export const idColumn = (entity: string): string => `${entity.replace(/(?!^)([A-Z])/g, '_$1').toLowerCase()}_id`;
