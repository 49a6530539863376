const { STATION, VERSION_CODE, DATA_SOURCE } = process.env

/** Environment variables that configure a build. An empty variable counts as unset. */
export const buildVariables = {
  STATION: STATION || 'demo',
  VERSION_CODE: VERSION_CODE || '1',
  DATA_SOURCE: DATA_SOURCE || '',
}
