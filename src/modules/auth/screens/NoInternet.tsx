import {NavigationService} from '#/core/navigation/NavigationService';
import {Container} from '#/ui-kit/Container';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';

/** Shown when an app for a single site can't reach it. Retry starts again at the login screen. */
export default function NoInternet() {
  return (
    <Container>
      <EmptyScreenState
        svg="error"
        type="error"
        title="No Internet"
        subtitle="Please, check your internet connection"
        onRetryPress={() => void NavigationService.switchToScreen('auth.Login')}
      />
    </Container>
  );
}
