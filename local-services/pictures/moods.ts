/** Colours of a scene at one time of day. `sky` runs from the top to the horizon, `light` is for the sun or lamps. */
export type Mood = {
  sky: readonly [string, string, string]
  light: string
  land: string
  water: string
  dark: boolean
}

export const moods = {
  dawn: {
    sky: ['#31507f', '#a886a6', '#f9c29c'],
    light: '#ffdcb4',
    land: '#33405c',
    water: '#6d7797',
    dark: false,
  },
  day: {
    sky: ['#2f78c0', '#7db7e2', '#d9ecf6'],
    light: '#fff6d8',
    land: '#3c6a4c',
    water: '#2f6f97',
    dark: false,
  },
  golden: {
    sky: ['#3d5c8f', '#dc9a77', '#ffd992'],
    light: '#ffe2a0',
    land: '#4a4a3f',
    water: '#8c7a78',
    dark: false,
  },
  dusk: {
    sky: ['#131c3d', '#51427c', '#ef9273'],
    light: '#ffb27d',
    land: '#1c2138',
    water: '#4b3f68',
    dark: true,
  },
  night: {
    sky: ['#060b1c', '#122147', '#2f4c7c'],
    light: '#ffdf9a',
    land: '#0c1426',
    water: '#142546',
    dark: true,
  },
  overcast: {
    sky: ['#66798b', '#98aab7', '#d2dadf'],
    light: '#f4f6f7',
    land: '#44574f',
    water: '#5f7886',
    dark: false,
  },
} satisfies Record<string, Mood>

export type MoodName = keyof typeof moods
