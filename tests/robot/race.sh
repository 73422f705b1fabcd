#!/bin/bash
# race.sh ROBOT PLAYERS [OPTION…]: robots race one another over a private relay, each to a stair of its own.
# Every one of them must tell its own place, and the stairs of all others.
robot=$1 players=$2
shift 2
folder=$(mktemp -d)
trap 'rm -rf "$folder"' EXIT
unset VANTREL_RELAY_ADDRESS
export VANTREL_RELAY_FOLDER=$folder/relay
status=0 started=()

for ((place = 1; place <= players; ++place)); do
    "$robot" --mode REALTIME --seed $place --stairs $((20 - place)) --end wrong "$@" >"$folder/$place" &
    started+=($!)
done
for process in "${started[@]}"; do wait "$process" || status=1; done

for ((place = 1; place <= players; ++place)); do
    line=$(grep '^mode=' "$folder/$place")
    echo "$line"
    told=$(tr , '\n' <<<"${line##*rivals=}" | sort -n)
    others=$(seq $((20 - players)) 19 | grep -vx $((20 - place)))
    [[ $line == *" score=$((20 - place)) "*" place=$place "* && $told == "$others" ]] || status=1
done
exit $status
