import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {isAbsolute} from '#/core/api/http';
import {siteWrites} from '#/core/api/siteWrites';
import {usePageClosed} from '#/core/navigation/hooks';
import {useUnsavedInput} from '#/core/navigation/unsavedInput';
import {useAppSelector} from '#/core/store/useAppSelector';
import {siteHost} from '#/core/utils/siteHost';
import {WebPage} from '#/platform/webView';
import type {WebViewProps} from '#/platform/webView/types';
import {Container} from '#/ui-kit/Container';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {FullScreenActivityIndicator} from '#/ui-kit/status/FullScreenActivityIndicator';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';

/** Matches the address of the site's thank-you page. */
const THANKS = /_qf_ThankYou_display=(1&qfKey|true)/;

type PaymentPageProps = Pick<WebViewProps, 'onContent' | 'title'> & {
  uri: string;
  /** Called when the site shows its thank-you page, but only once, even if the page reports it repeatedly. */
  onPaid: () => void;
  /**
   * Called when the user leaves without having seen the thank-you page: from the site's own form, where nothing has
   * happened yet, or from the page elsewhere that it led to for paying.
   */
  onLeave?: (from: 'site' | 'elsewhere') => void;
};

/**
 * Shows the site's own payment page and reports how the visit ends. Each visit counts as a write, as it may outdate the
 * data that the app has fetched.
 */
export const PaymentPage = ({uri, onPaid, onLeave, ...page}: PaymentPageProps) => {
  const domain = useAppSelector(({auth}) => auth.domain);
  const address = useRef(uri);
  const isPaid = useRef(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [isOpening, setIsOpening] = useState(true);
  const [attempt, setAttempt] = useState({number: 1, uri});

  // Opening a push message during a payment must not close the page without asking.
  useUnsavedInput();
  const onNavigate = (url: string) => {
    if (!url || isPaid.current) return;
    address.current = url;
    if (!THANKS.test(url)) return;
    isPaid.current = true;
    siteWrites.add();
    onPaid();
  };
  usePageClosed(() => {
    if (isPaid.current) return;
    siteWrites.add();
    onLeave?.(siteHost(address.current) === siteHost(domain) ? 'site' : 'elsewhere');
  });

  /** Loads the page that failed instead of the first one, as the form before it may already have been submitted. */
  const retry = () => {
    setAttempt({number: attempt.number + 1, uri: address.current});
    setIsOpening(true);
    setHasFailed(false);
  };

  // A browser would load an address without a host from the app's own server.
  const isFailure = hasFailed || !isAbsolute(attempt.uri);

  return (
    <Container safeArea>
      <NetworkActivityBar onConnectionAvailable={() => hasFailed && retry()} />
      <View style={styles.page}>
        {isFailure ? (
          <EmptyScreenState svg="error" onRetryPress={retry} />
        ) : (
          <WebPage
            key={attempt.number}
            {...page}
            source={{uri: attempt.uri}}
            allowScripts
            onNavigate={onNavigate}
            onLoadEnd={() => setIsOpening(false)}
            onError={() => setHasFailed(true)}
            testID="PaymentPage"
          />
        )}
        <FullScreenActivityIndicator active={isOpening && !isFailure} />
      </View>
    </Container>
  );
};

const styles = StyleSheet.create({page: {flex: 1}});
