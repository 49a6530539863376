/*
 * Hashes text with SHA-256 and passes on `randomUUID`, both from Expo's package.
 */
import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto'

export { randomUUID } from 'expo-crypto'

export const sha256 = (text: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text)
