import { AppLazyImageLoadComponent, type PictureProps } from './AppLazyImageLoadComponent'

interface Props extends PictureProps {
  /** The picture's address; without it `source` is shown. */
  url?: string | null
}

/** Every picture that comes from the service or the phone. */
export const AppImage = ({ url, source, ...rest }: Props) => (
  <AppLazyImageLoadComponent source={url ? { uri: url } : source} {...rest} />
)
