#!/bin/bash
# kills.sh ROBOT KILLS [SEED]: kills a monkey at a random moment, again and again; each profile takes 20 kills.
# After every one the profile must load, and own all that it was ever seen to own.
robot=$1 kills=$2 seed=${3:-1}
folder=$(mktemp -d)
export VANTREL_SIGN_IN=0 # no cloud copy: restoring one would rightly take things back
export LC_ALL=C
RANDOM=$seed

fail() {
    echo "kill $kill, seed $((seed + kill)): $1; the profile is kept in $folder"
    exit 1
}

for ((kill = 0; kill < kills; ++kill)); do
    ((kill % 20)) || rm -rf "${folder:?}"/*
    "$robot" --profile "$folder/profile" --monkey 1000000 --seed $((seed + kill)) --owns >"$folder/told" &
    monkey=$!
    # Most kills are timed from the monkey's first step, so that they meet it at play on a slow machine too.
    while ((kill % 10 != 9)) && [ ! -s "$folder/told" ] && kill -0 $monkey 2>/dev/null; do sleep 0.02; done
    sleep "0.$(printf %03d $((RANDOM % (kill % 10 == 9 ? 200 : 500))))"
    { kill -KILL $monkey; wait $monkey; } 2>/dev/null
    [ $? = 137 ] || fail "the monkey ended by itself"

    "$robot" --profile "$folder/profile" --owns >"$folder/found" || fail "the profile doesn't load"
    head -n "$(wc -l <"$folder/told")" "$folder/told" >>"$folder/owned" # without a line that the kill has cut
    gone=$(comm -23 <(sort -u "$folder/owned") <(sort "$folder/found"))
    [ -z "$gone" ] || fail "gone: ${gone//owns /}"
    cp "$folder/found" "$folder/owned"
done
rm -rf "$folder"
echo "kills=$kills"
