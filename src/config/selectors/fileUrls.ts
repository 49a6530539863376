import { normalize } from '@/lib/urls'

/** Returns the URLs of several files in a folder, with the same keys as `files`. */
export function fileUrls<Name extends string>(
  folder: string,
  files: Record<Name, string>,
): Record<Name, string> {
  const urls = { ...files }
  for (const name in files) urls[name] = normalize(`${folder}/${files[name]}`)
  return urls
}
