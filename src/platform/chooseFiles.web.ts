/** The browser's own dialog. No files when the customer cancels. */
export const chooseFiles = ({ accept = '', multiple = false }) =>
  new Promise<File[]>((resolve) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', accept, multiple, hidden: true });
    input.onchange = input.oncancel = () => {
      resolve([...(input.files ?? [])]);
      input.remove();
    };
    // Safari tells nothing of an input that is not on the page.
    document.body.append(input);
    input.click();
  });
