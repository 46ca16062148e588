import type {OtherWindows} from './types';

const channel =
  typeof document === 'undefined' || typeof BroadcastChannel === 'undefined' ? null : new BroadcastChannel('fernhop');

export const otherWindows: OtherWindows = {
  makeWay: (owner) => channel?.postMessage(owner),
  watch: (readOwner) => {
    if (!channel) return;
    channel.onmessage = ({data}) => {
      if (data !== readOwner()) location.reload();
    };
  },
};
