export interface Download {
  url: string;
  /** The file's name without its extension. */
  title: string;
  headers: Record<string, string>;
}

export interface PermissionTexts {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative: string;
}

/** Documents that the patient keeps outside the app. */
export interface FileDownload {
  /** Only older Androids ask the patient; everywhere else the answer is yes. */
  askPermission(texts: PermissionTexts): Promise<boolean>;
  /** Stores a PDF document, in place of one of the same name, and lets the patient open it. */
  savePdf(download: Download): Promise<void>;
  /** The patient has gone: what is still on its way is stored, but doesn't open in front of somebody else. */
  stopOpening(): void;
}

export const fileDownloadStandIn = {
  isPermitted: true,
  opened: [] as string[],
};

let reader = {};

export const fileDownload: FileDownload = {
  askPermission: async () => fileDownloadStandIn.isPermitted,
  async savePdf({url, title, headers}) {
    const asker = reader;
    const answer = await fetch(url, {headers});
    if (!answer.ok) throw new Error(`The download was answered with ${answer.status}`);
    const content = await answer.blob();
    if (asker !== reader) return;
    const name = `${title}.pdf`;
    fileDownloadStandIn.opened.push(name);
    if (typeof document === 'undefined') return;
    const link = document.createElement('a');
    link.href = URL.createObjectURL(content);
    link.download = name;
    link.click();
    URL.revokeObjectURL(link.href);
  },
  stopOpening() {
    reader = {};
  },
};
