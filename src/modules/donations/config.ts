/** Settings for the list of open donation pages, shared with `publicDonations`. */
export const pagesConfig = (...apiFields: string[]) => ({
  userDonations: {
    apiFields,
    filters: {is_active: 1, financial_type_id: 1},
    sort: 'title',
    sortAsc: true,
    pageLimit: 20,
  },
});

export type PagesConfig = ReturnType<typeof pagesConfig>;

export const donationsConfig = pagesConfig('id', 'title', 'page_URL', 'end_date');

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    donations: PagesConfig;
  }
}
