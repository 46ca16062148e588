/**
 * The rules of Leaflet's own style sheet that the map needs. As an imported style sheet they would be part of the page,
 * and slow down every start.
 */
const rules = `
.leaflet-container { overflow: hidden; background: #ddd; font-size: 12px; -webkit-tap-highlight-color: transparent; }
.leaflet-pane, .leaflet-tile, .leaflet-tile-container, .leaflet-marker-icon { position: absolute; left: 0; top: 0; }
.leaflet-pane { z-index: 400; }
.leaflet-tile-pane { z-index: 200; }
.leaflet-marker-pane { z-index: 600; }
.leaflet-popup-pane { z-index: 700; }
.leaflet-tile, .leaflet-marker-icon { user-select: none; -webkit-user-drag: none; }
.leaflet-tile { visibility: hidden; max-width: none; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
.leaflet-grab { cursor: grab; }
.leaflet-interactive { cursor: pointer; }
.leaflet-touch-drag.leaflet-touch-zoom { touch-action: none; }

.leaflet-top, .leaflet-bottom { position: absolute; z-index: 1000; pointer-events: none; }
.leaflet-top { top: 0; }
.leaflet-bottom { bottom: 0; }
.leaflet-left { left: 0; }
.leaflet-right { right: 0; }
.leaflet-control { position: relative; z-index: 800; pointer-events: auto; }
.leaflet-control-zoom { margin: 10px; border-radius: 4px; box-shadow: 0 1px 5px rgba(0, 0, 0, 0.4); overflow: hidden; }
.leaflet-control-zoom a {
  display: block; width: 44px; line-height: 44px; background: #fff; color: #354052;
  font-size: 22px; text-align: center; text-decoration: none;
}
.leaflet-control-zoom a + a { border-top: 1px solid #d5d7db; }
.leaflet-control-zoom a.leaflet-disabled { color: #9e9e9e; }
.leaflet-control-attribution { padding: 0 5px; background: rgba(255, 255, 255, 0.8); color: #333; font-size: 10px; }

.leaflet-popup { position: absolute; margin-bottom: 20px; text-align: center; }
.leaflet-popup-content-wrapper { background: #fff; border-radius: 8px; box-shadow: 0 3px 14px rgba(0, 0, 0, 0.4); }
.leaflet-popup-content { margin: 12px 24px 12px 16px; min-height: 1px; line-height: 1.3; text-align: left; }
.leaflet-popup-tip-container { position: absolute; left: 50%; width: 40px; height: 20px; margin-left: -20px; overflow: hidden; }
.leaflet-popup-tip { width: 16px; height: 16px; margin: -9px auto 0; background: #fff; transform: rotate(45deg); }
.leaflet-popup-close-button {
  position: absolute; top: 0; right: 0; width: 24px; height: 24px;
  color: #8e8e8e; font-size: 16px; line-height: 24px; text-decoration: none;
}
.leaflet-fade-anim .leaflet-popup { transition: opacity 0.2s linear; }
`;

let isThere = false;

export const addLeafletStyles = () => {
  if (isThere) return;
  isThere = true;
  const sheet = document.createElement('style');
  sheet.textContent = rules;
  document.head.append(sheet);
};
