export const global = {
  'global.serverApiErrorTitle': 'Server API error',
  'global.serverApiErrorMessage':
    'To help us diagnose this error, please allow us to send the error report to our server. (You can always change this on the Settings tab)',
  'global.publicApiDisabledTitle': 'Public Area is disabled',
  'global.publicApiDisabledMessage':
    'Sorry, but for now public area is disabled on that server. Please contact your administrator for more info.',
  'global.yesPublicDisabled': 'Go to Login',
  'global.noPublicDisabled': 'Close',
  'global.pinCodeScreen.incorrectPinCode': 'Incorrect PIN Code',
  'global.pinCodeScreen.choosePinCode': '1 - Create a PIN Code',
  'global.pinCodeScreen.choosePinCodeSubtitle': 'to keep your information secure',
  'global.pinCodeScreen.confirmPinCode': '2 - Confirm your PIN Code',
  'global.pinCodeScreen.entriesComparationFailed': 'Your entries do not match',
  'global.pinCodeScreen.enterPinCode': 'Enter your PIN Code',
  'global.pinCodeScreen.tryAgin': 'Please try again',
  'global.pinCodeScreen.maximumAttemptsReached': 'Maximum attempts reached',
  'global.pinCodeScreen.accessLocked':
    'To protect your information, access has been locked for {{timeLocked}} minutes.',
  'global.pinCodeScreen.comeBackLater': 'Come back later and try again',
  'global.pinCodeScreen.askUsePin': 'Set a PIN Code?',
  'global.pinCodeScreen.touchIDTitle': 'Authentication Required',
  'global.pinCodeScreen.touchIDSentence': 'To unlock your application',
  'global.pinCodeScreen.alertYes': 'Yes',
  'global.pinCodeScreen.alertNo': 'No',
  'global.pinCodeScreen.alertTitle': 'Are you sure?',
  'global.drawer.contactSubtitle': 'View profile',
};
