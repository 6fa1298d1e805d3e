/** Opens the browser's own file dialog. Resolves with no files when the customer cancels. */
export const chooseFiles = ({ accept = '', multiple = false }) =>
  new Promise<File[]>((resolve) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', accept, multiple, hidden: true });
    input.onchange = input.oncancel = () => {
      resolve([...(input.files ?? [])]);
      input.remove();
    };
    // Safari sends no events for an input that isn't on the page.
    document.body.append(input);
    input.click();
  });
