/** Whether an address lies on one of the cloud camera service's hosts, or below one. An empty setting matches nothing. */
export function isCloudPage(url: string, hosts: readonly string[]) {
  const own = /^https?:\/\/(?:[^/?#\\]*@)?([^/?#:\\]+)/i.exec(url.trim())?.[1].toLowerCase() ?? ''
  return hosts
    .map(host => host.toLowerCase())
    .some(host => host !== '' && (own === host || own.endsWith(`.${host}`)))
}
