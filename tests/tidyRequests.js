/** jsdom doesn't clear the timeout of a failed request, so a test would only end a minute after it has passed. */
module.exports = function tidyRequests({ XMLHttpRequest: { prototype } }) {
  const { send } = prototype;
  prototype.send = function (body) {
    this.addEventListener('loadend', () => {
      this.timeout = 0;
    });
    return send.call(this, body);
  };
};
