import { useEffect, useState } from 'react'
import * as files from '@/platform/files'
import type { ShownFile } from './fileKinds'

/** A file's byte count: as its record tells, else as the phone finds it. */
export function useFileSize(file: ShownFile | undefined, wanted: boolean) {
  const [size, setSize] = useState<number>()
  const [loading, setLoading] = useState(false)
  useEffect(() => {
    if (!file || !wanted) return
    let isCurrent = true
    const end = (found?: number) => {
      if (!isCurrent) return
      setSize(found)
      setLoading(false)
    }
    setLoading(true)
    const told = file.size || file.fileSize || file.file_size || file.compressedSize || file.originalSize
    const place = file.uri || file.path || file.file_name
    // A readable size such as "1.2 MB" is no count.
    if (told) end(Number(told))
    else if (!place) end()
    else files.size(place).then(end, () => end())
    return () => {
      isCurrent = false
    }
  }, [file, wanted])
  return { size: size && size > 0 ? size : undefined, loading }
}
