import {useLayoutEffect, useRef, type CSSProperties} from 'react';

import type {PictureGalleryProps} from './types';

/** Browsers scroll from picture to picture and zoom the page themselves. */
export const PictureGallery = ({pictures, first, onChange, testID}: PictureGalleryProps) => {
  const strip = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const {current} = strip;
    if (current) current.scrollLeft = first * current.clientWidth;
  }, [first]);

  return (
    <div
      ref={strip}
      onScroll={({currentTarget: {scrollLeft, clientWidth}}) => onChange(Math.round(scrollLeft / clientWidth))}
      style={styles.strip}
    >
      {pictures.map((address, position) => (
        <img key={position} src={address} alt="" data-testid={testID} style={styles.picture} />
      ))}
    </div>
  );
};

const styles = {
  strip: {
    flex: 1,
    minHeight: 0,
    display: 'flex',
    overflowX: 'auto',
    overflowY: 'hidden',
    scrollSnapType: 'x mandatory',
    touchAction: 'pan-x pinch-zoom',
  },
  picture: {flex: '0 0 100%', width: '100%', height: '100%', objectFit: 'contain', scrollSnapAlign: 'center'},
} satisfies Record<string, CSSProperties>;
