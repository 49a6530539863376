/** CSS that style objects can't express, such as the parts of a range input and container queries. */
export const playerStyles = `
.player { position: relative; width: 100%; height: 100%; overflow: hidden; color: #fff;
  container-type: size; font: 600 12px/1 system-ui, sans-serif; user-select: none; }
.player video { position: absolute; inset: 0; width: 100%; height: 100%; object-fit: contain; background: #000; }
.player .controls { position: absolute; inset: 0; display: flex; flex-direction: column; justify-content: flex-end;
  transition: opacity 0.2s; background: linear-gradient(transparent 55%, rgb(0 0 0 / 0.65)); }
.player button { display: flex; align-items: center; justify-content: center; min-width: 44px; height: 44px; padding: 0;
  border: 0; background: none; color: inherit; font: inherit; cursor: pointer; }
.player .middle { position: absolute; inset: 0; display: grid; place-items: center; pointer-events: none; }
.player .middle > * { pointer-events: auto; }
.player .middle button { width: 64px; height: 64px; border-radius: 32px; background: rgb(0 0 0 / 0.5); }
.player .spinner { width: 40px; height: 40px; border: 3px solid rgb(255 255 255 / 0.3); border-top-color: #fff;
  border-radius: 50%; animation: player-spin 0.9s linear infinite; }
@keyframes player-spin { to { transform: rotate(1turn); } }
.player .row { display: flex; align-items: center; height: 44px; padding: 0 4px 0 16px; position: relative; }
.player .row:last-child { margin-bottom: 8px; }
.player .gap { flex: 1; }
.player .badge { padding: 5px 8px; border-radius: 4px; background: rgb(0 0 0 / 0.6); }
.player .live { background: #df0000; text-transform: uppercase; }
.player .row .skip { padding: 0 12px; height: 32px; border-radius: 4px; background: rgb(0 0 0 / 0.6); }
.player .subtitles { position: relative; display: grid; place-items: center; width: 44px; height: 44px; }
.player .subtitles select { position: absolute; inset: 0; opacity: 0; font-size: 16px; }
.player input { appearance: none; display: block; margin: 0 16px 8px; height: 20px; cursor: pointer; position: relative;
  background: linear-gradient(#fff, #fff) no-repeat 0 / 0 100%, rgb(255 255 255 / 0.35); background-clip: content-box;
  padding: 8px 0; box-sizing: border-box; touch-action: none; }
.player input::-webkit-slider-thumb { appearance: none; width: 14px; height: 14px; border-radius: 7px; background: #fff; }
.player input::-moz-range-thumb { width: 14px; height: 14px; border: 0; border-radius: 7px; background: #fff; }
.player .hidden { opacity: 0; }
.player .hidden * { pointer-events: none; }
.player .hidden:has(:focus-visible) { opacity: 1; }
.player :focus-visible { outline: 2px solid #fff; outline-offset: -2px; }
@container (height < 60px) {
  .player .middle, .player .row, .player video { display: none; }
  .player .controls { opacity: 1; justify-content: center; background: none; }
  .player input { margin: 0; background-image: linear-gradient(#2f7fd0, #2f7fd0); background-color: rgb(128 128 128 / 0.35); }
  .player input::-webkit-slider-thumb { background: #2f7fd0; }
  .player input::-moz-range-thumb { background: #2f7fd0; }
}
`
