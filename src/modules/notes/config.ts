import type {ConfiguredRow} from '#/ui-kit/lists/ConfiguredList';

const detailsList: ConfiguredRow[] = [
  {type: 'title', field: 'subject'},
  {type: 'titleSeparator', kind: 'medium'},
  {type: 'time', field: 'modified_date'},
  {type: 'separator', kind: 'long'},
  {type: 'sectionHeader', title: 'notes.createNoteScreen.note'},
  {type: 'summary', fieldShortDescription: 'note'},
];

export const notesConfig = {
  userNotes: {
    apiFields: [
      'id',
      'subject',
      'note',
      'privacy.label',
      'privacy.value',
      'modified_date',
      'contact_id',
      'entity_id',
      'contact_id.display_name',
    ],
    filters: {},
    /** `ASC` is appended, which applies to the last field. */
    sort: 'modified_date DESC, id',
    pageLimit: 20,
  },
  detailsList,
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    notes: typeof notesConfig;
  }
}
