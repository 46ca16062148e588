import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {isAbsolute} from '#/core/api/http';
import {siteWrites} from '#/core/api/siteWrites';
import {usePageLeft} from '#/core/navigation/hooks';
import {useUnsavedInput} from '#/core/navigation/unsavedInput';
import {useAppSelector} from '#/core/store/useAppSelector';
import {siteHost} from '#/core/utils/siteHost';
import {PageView} from '#/platform/webView';
import type {WebViewProps} from '#/platform/webView/types';
import {Container} from '#/ui-kit/Container';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';
import {FullScreenActivityIndicator} from '#/ui-kit/FullScreenActivityIndicator';
import {NetworkActivityBar} from '#/ui-kit/NetworkActivityBar';

/** In the address of the page that thanks for a payment. */
const THANKS = /_qf_ThankYou_display=(1&qfKey|true)/;

type PaymentPageProps = Pick<WebViewProps, 'onContent' | 'title'> & {
  uri: string;
  /** The site thanks for the payment. Called once, however often the page reports it. */
  onPaid: () => void;
  /**
   * The user went away without having been thanked: from the site's own form, where nothing has happened yet, or from
   * where it led them to pay.
   */
  onLeave?: (from: 'site' | 'elsewhere') => void;
};

/**
 * The site's own page for a payment, and how the visit ends. However it does, it counts as a write of the app: what was
 * read before is out of date.
 */
export const PaymentPage = ({uri, onPaid, onLeave, ...page}: PaymentPageProps) => {
  const domain = useAppSelector(({auth}) => auth.domain);
  const address = useRef(uri);
  const isPaid = useRef(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [isOpening, setIsOpening] = useState(true);
  const [attempt, setAttempt] = useState({number: 1, uri});

  // A message that is opened meanwhile must not end a payment unasked.
  useUnsavedInput();
  const onNavigate = (url: string) => {
    if (!url || isPaid.current) return;
    address.current = url;
    if (!THANKS.test(url)) return;
    isPaid.current = true;
    siteWrites.note();
    onPaid();
  };
  usePageLeft(() => {
    if (isPaid.current) return;
    siteWrites.note();
    onLeave?.(siteHost(address.current) === siteHost(domain) ? 'site' : 'elsewhere');
  });

  /** Goes on with the page that couldn't be loaded: the form before it may have been sent already. */
  const retry = () => {
    setAttempt({number: attempt.number + 1, uri: address.current});
    setIsOpening(true);
    setHasFailed(false);
  };

  // Without a host a browser would look for the page at the app's own server.
  const isFailure = hasFailed || !isAbsolute(attempt.uri);

  return (
    <Container safeArea>
      <NetworkActivityBar onConnectionAvailable={() => hasFailed && retry()} />
      <View style={styles.page}>
        {isFailure ? (
          <EmptyScreenState svg="error" onRetryPress={retry} />
        ) : (
          <PageView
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
