cd /tmp/w/controls
pid=$(cat /tmp/w/controls.pid)
for c in $(pgrep -P $pid); do for d in $(pgrep -P $c); do for e in $(pgrep -P $d); do kill $e 2>/dev/null; done; kill $d 2>/dev/null; done; kill $c 2>/dev/null; done; kill $pid 2>/dev/null
sleep 1
(PORT=8341 npm start > /tmp/w/controls.log 2>&1 & echo $! > /tmp/w/controls.pid)
for i in $(seq 150); do sleep 1; grep -q ready /tmp/w/controls.log && break; done; tail -2 /tmp/w/controls.log
