import {NavigationService} from '#/core/navigation/NavigationService';
import {Container} from '#/ui-kit/Container';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';

/** An app for one site can't reach it. Another try begins where the app does. */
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
