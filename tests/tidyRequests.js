/** jsdom forgets the time-out of a request that has failed: the test would end a minute after it has passed. */
module.exports = function tidyRequests({ XMLHttpRequest: { prototype } }) {
  const { send } = prototype;
  prototype.send = function (body) {
    this.addEventListener('loadend', () => {
      this.timeout = 0;
    });
    return send.call(this, body);
  };
};
