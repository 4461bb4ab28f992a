/** The script of the page in which people write, made of the sources in `page/`. */
export declare const PAGE_CODE: string;
