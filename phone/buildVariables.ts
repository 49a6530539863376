const { STATION, VERSION_CODE, DATA_SOURCE } = process.env

/** All that a build is told by its environment; an empty variable is as good as none. */
export const buildVariables = {
  STATION: STATION || 'demo',
  VERSION_CODE: VERSION_CODE || '1',
  DATA_SOURCE: DATA_SOURCE || '',
}
