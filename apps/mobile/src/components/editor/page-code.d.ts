/** The script of the editor's page, built from the sources in `page/`. */
export declare const PAGE_CODE: string;
