interface DownloadSteps {
  progress: (title: string) => void
  /** the download has ended, well or not */
  ended: () => void
}

class InstallError extends Error {}

/** Downloads an Android package over HTTPS and hands it to the system's installer. */
export function installPackage(url: string, { progress, ended }: DownloadSteps): Promise<void> {
  if (!url.startsWith('https://'))
    return Promise.reject(new InstallError('更新失败-03'))
  progress(downloadTitle(1, 0, 0)) // covers the page: a second tap would download again
  // #ifdef APP-PLUS
  return new Promise((resolve, reject) => {
    const task = plus.downloader.createDownload(url, {}, (download, status) => {
      ended()
      if (status !== 200)
        return reject(new InstallError('更新失败-02'))
      uni.showToast({ title: '下载完成', icon: 'none', duration: 1000 })
      plus.runtime.install(download.filename ?? '', {}, () => resolve(), () => reject(new InstallError('安装失败-01')))
    })
    task.addEventListener('statechanged', ({ state, downloadedSize = 0, totalSize = 0 }) => progress(downloadTitle(Number(state), downloadedSize, totalSize)))
    try {
      task.start()
    }
    catch {
      ended()
      reject(new InstallError('更新失败-03'))
    }
  })
  // #endif
  // #ifndef APP-PLUS
  return fetch(url).then(({ status }) => {
    ended()
    if (status !== 200)
      throw new InstallError('更新失败-02')
    uni.showToast({ title: '下载完成', icon: 'none', duration: 1000 })
  }, () => {
    ended()
    throw new InstallError('更新失败-03')
  })
  // #endif
}

function downloadTitle(state: number, done: number, total: number) {
  if (state === 2)
    return '已连接到服务器'
  return state === 3 && total ? `  正在下载${Math.floor(done / total * 100)}%  ` : '正在下载'
}
