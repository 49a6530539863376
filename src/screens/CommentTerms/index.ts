export { ConnectedOpenwebTC as default } from './OpenwebTC.connector'
