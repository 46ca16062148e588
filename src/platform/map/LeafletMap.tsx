import L from 'leaflet';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {createPortal} from 'react-dom';

import {addLeafletStyles} from './leafletStyles';
import type {MapProps} from './types';

const TILES = 'https://tile.openstreetmap.org/{z}/{x}/{y}.png';
const CREDIT = '© <a href="https://www.openstreetmap.org/copyright" target="_blank">OpenStreetMap</a>';

const Pin = () => (
  <svg width="28" height="40" viewBox="0 0 28 40" style={{display: 'block'}}>
    <path fill="#5589B7" stroke="#fff" d="M14 39C14 39 27 23 27 14A13 13 0 1 0 1 14C1 23 14 39 14 39Z" />
    <circle cx="14" cy="14" r="5" fill="#fff" />
  </svg>
);

/** Builds the callout from text nodes, since its texts come from a server, and Leaflet would take strings as HTML. */
const createCallout = (title?: string, description?: string) => {
  const callout = document.createElement('div');
  const heading = document.createElement('strong');
  heading.textContent = title ?? '';
  callout.append(heading, ...(title && description ? [document.createElement('br')] : []), description ?? '');
  return callout;
};

export default function LeafletMap({marker, icon, latitudeSpan = 0.03, isStatic = false, onPress, testID}: MapProps) {
  const {latitude, longitude, title, description} = marker;
  const containerRef = useRef<HTMLDivElement>(null);
  const [place] = useState(() => document.createElement('div'));
  const press = useEffectEvent(() => onPress?.());

  useEffect(() => {
    addLeafletStyles();
    const map = L.map(containerRef.current!, {
      zoomControl: !isStatic,
      dragging: !isStatic,
      touchZoom: !isStatic,
      scrollWheelZoom: !isStatic,
      doubleClickZoom: !isStatic,
      keyboard: !isStatic,
    });
    map.attributionControl.setPrefix(false);
    L.tileLayer(TILES, {attribution: CREDIT, maxZoom: 19}).addTo(map);
    const half = latitudeSpan / 2;
    map.fitBounds([
      [latitude - half, longitude],
      [latitude + half, longitude],
    ]);

    Object.assign(place.style, {width: 'max-content', transform: 'translate(-50%, -100%)'});
    const pin = L.marker([latitude, longitude], {
      icon: L.divIcon({html: place, className: '', iconSize: undefined, popupAnchor: [0, -34]}),
      interactive: !isStatic,
      keyboard: !isStatic,
      title,
    }).addTo(map);
    if (title || description) pin.bindPopup(createCallout(title, description));
    map.on('click', () => press());
    return () => {
      // Otherwise a running zoom animation would end on the removed map, with an error.
      Object.assign(map, {_animatingZoom: false});
      map.remove();
    };
  }, [latitude, longitude, title, description, latitudeSpan, isStatic, place]);

  return (
    <>
      <div ref={containerRef} data-testid={testID} style={mapStyle} />
      {createPortal(icon ?? <Pin />, place)}
    </>
  );
}

const mapStyle = {position: 'absolute', inset: 0, zIndex: 0} as const;
