export const searchConfig = {
  apiFields: ['contact_id', 'image_URL', 'display_name', 'contact_type', 'current_employer'],
  pageLimit: 20,
  sort: 'display_name',
  sortAsc: true,
  filters: {is_active: 1},
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    search: typeof searchConfig;
  }
}
