export const search = {
  'search.nothingFound': 'Nothing found',
  'search.nothingFoundSubtitle': 'Please type the correct contact name',
  'search.enterText': 'Search for contacts here',
  'search.findContact': 'Find сontacts',
  'search.mostRecentHeaderText': 'Recent contacts',
};
