import { normalize } from '@/lib/urls'

/** The addresses of several files in one folder, under the names that the files are given here. */
export function fileUrls<Name extends string>(
  folder: string,
  files: Record<Name, string>,
): Record<Name, string> {
  const urls = { ...files }
  for (const name in files) urls[name] = normalize(`${folder}/${files[name]}`)
  return urls
}
