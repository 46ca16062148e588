/*
 * Exports examples of notices and of a stepwise tooltip, each an object with a name and a
 * component that the kit page renders in a frame. Notices are shown through a ref handle, while
 * single items are rendered directly with fixed props. The tooltip reads its texts from a record
 * keyed by step, and a small wrapper holds the current step in state so that pressing moves it on.
 */
import {useEffect, useRef, useState} from 'react';

import {Button} from '#/ui-kit/buttons/Button';
import {InlineNotificationItem} from '#/ui-kit/status/InlineNotificationItem';
import {InlineNotifications, type InlineNotificationsHandle} from '#/ui-kit/status/InlineNotifications';
import {StartTooltip, type TooltipStep, type TooltipStepName} from '#/ui-kit/tips/StartTooltip';

import type {Example} from '../Example';
import {nothing, samples} from '../samples';

/**
 * The `Record` type demands an entry for each step name, so a new step fails to compile until it
 * is added here. The last step has no `img`, and its arrow is placed by a percentage instead of a
 * number.
 */
const withPictures: Record<TooltipStepName, TooltipStep> = {
  first: {title: samples.longWord, subtitle: samples.ukrainian, img: 'start-tooltip-1', arrowPosition: {left: 10}},
  second: {title: samples.ukrainian, subtitle: samples.longWord, img: 'start-tooltip-2', arrowPosition: {right: 8}},
  last: {title: samples.ukrainian, subtitle: samples.longWord, arrowPosition: {left: '83%'}},
};
const withoutPictures: Record<TooltipStepName, TooltipStep> = {
  first: {subtitle: samples.ukrainian},
  second: {subtitle: samples.longWord},
  last: {subtitle: samples.ukrainian},
};
/**
 * Successor of each step, closed to a ring: pressing on `last` leads back to `first`, so the
 * example can be walked through again without a reload.
 */
const next: Record<TooltipStepName, TooltipStepName> = {first: 'second', second: 'last', last: 'first'};

const Tooltip = ({data, showStart}: {data: Record<TooltipStepName, TooltipStep>; showStart: boolean}) => {
  const [step, setStep] = useState<TooltipStepName>('first');
  return (
    <StartTooltip
      data={data}
      tooltipStep={step}
      showStart={showStart}
      onPress={() => setStep(next[step])}
      skipFunc={() => setStep('last')}
    />
  );
};

export const examples: Example[] = [
  {
    name: 'InlineNotifications',
    Component: () => {
      const notices = useRef<InlineNotificationsHandle>(null);
      // React fills the ref before it runs effects, so the handle exists here. The empty
      // dependency list shows the success notice once per mount; the button adds error notices,
      // which pass no third argument.
      useEffect(() => notices.current?.showNotification('success', samples.ukrainian, nothing), []);
      return (
        <>
          <InlineNotifications ref={notices} />
          <Button title="Fail" onPress={() => notices.current?.showNotification('error', samples.longText)} />
        </>
      );
    },
  },
  {
    name: 'InlineNotificationItem',
    Component: () => (
      <>
        <InlineNotificationItem id="1" state="success" closeTitle="Cancel" onClosePress={nothing}>
          {samples.longWord}
        </InlineNotificationItem>
        <InlineNotificationItem id="2" state="error" onClosePress={nothing}>
          {samples.longText}
        </InlineNotificationItem>
        <InlineNotificationItem id="3">{samples.ukrainian}</InlineNotificationItem>
      </>
    ),
  },
  {name: 'StartTooltip', height: 420, Component: () => <Tooltip data={withPictures} showStart />},
  {
    name: 'StartTooltip, last step',
    height: 300,
    // The step is fixed and the callbacks do nothing, so this example stays on the last step.
    Component: () => (
      <StartTooltip data={withPictures} tooltipStep="last" showStart onPress={nothing} skipFunc={nothing} />
    ),
  },
  {
    name: 'StartTooltip without pictures',
    height: 240,
    Component: () => <Tooltip data={withoutPictures} showStart={false} />,
  },
];
