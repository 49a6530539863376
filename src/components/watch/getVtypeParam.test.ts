/*
 * Checks that a known phrase anywhere in a label decides the video type, and that other labels
 * give VOD.
 */
import { getVtypeParam } from './getVtypeParam'

test.each([
  ['Live National Broadcast', 'Live-national'],
  ['Live Broadcast', 'Live-broadcast'],
  ['Live Event Broadcast', 'Live-event'],
  ['KPAL Lodestar_Bulletin_247 stream', 'Live-headline'],
  ['Weather', 'VOD'],
  ['', 'VOD'],
])('the video type for the label "%s" is %s', (label, vtype) => expect(getVtypeParam(label)).toBe(vtype))
