/*
 * Merges the scene tables into one record, which picture.ts searches by name. If two tables share
 * a key, the later spread wins.
 */
import type { Scene } from '../content/beat'
import { civicScenes } from './civic'
import { landScenes, type SceneArt } from './land'
import { peopleScenes } from './people'
import { radarScenes } from './radar'
import { roomScenes } from './rooms'
import { sportsScenes } from './sports'
import { townScenes } from './town'

export const scenes: Record<Scene, SceneArt> = {
  ...landScenes,
  ...townScenes,
  ...civicScenes,
  ...roomScenes,
  ...sportsScenes,
  ...peopleScenes,
  ...radarScenes,
}
