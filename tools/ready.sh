# Read by the scripts in the root and in tools/: goes to the root, sees to it that the machine has what the game needs, and says nothing when it has.
cd "$(dirname "${BASH_SOURCE[0]}")/.."
export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1

command -v dotnet >/dev/null || { echo "The game needs the .NET 10 SDK: https://dot.net"; exit 1; }

screen=(env)   # goes before every command that opens a window; a screen that resets after each would refuse the next
if command -v dpkg-query >/dev/null; then
  need=(libgl1 libgl1-mesa-dri libfontconfig1) fonts=fonts-noto-cjk
  [ -n "${DISPLAY:-}" ] || { need+=(xvfb xauth); screen=(xvfb-run -a -s "-screen 0 1280x1920x24 -noreset"); }
  have=$(dpkg-query -W -f='${Package} ${db:Status-Status}\n' "${need[@]}" "$fonts" 2>/dev/null || true)
  missing=(); for package in "${need[@]}"; do grep -q "^$package installed" <<<"$have" || missing+=("$package"); done
  install() {
    echo "Installing $*"
    local root=() log; [ "$(id -u)" = 0 ] || root=(sudo)
    log=$(mktemp)
    { "${root[@]}" apt-get update -qq && DEBIAN_FRONTEND=noninteractive "${root[@]}" apt-get install -y -qq --no-install-recommends "$@"; } >"$log" 2>&1 || { tail -n 5 "$log"; return 1; }
    rm -f "$log"
  }
  [ ${#missing[@]} = 0 ] || install "${missing[@]}" || exit 1
  # Chinese, Japanese and Korean texts need them; who can't install them is asked once.
  if ! grep -q "^$fonts installed" <<<"$have" && [ ! -e artifacts/without-fonts ]; then
    install "$fonts" || { mkdir -p artifacts; touch artifacts/without-fonts; echo "The game goes on without $fonts."; }
  fi
fi

# Builds a project, or the solution, unless nothing has changed since the last time. With a folder, the program is put there with its
# machine code made ahead, so that it starts faster and never stops to make some. Who comes while another builds waits for him.
build() {
  mkdir -p artifacts
  { ! command -v flock >/dev/null || flock 9; build_alone "$@" 9>&-; } 9>artifacts/building
}

build_alone() {
  local stamp=artifacts/built-${1//\//-}${2:+-ahead} how=(build "$1")
  [ -z "${2:-}" ] || how=(publish "$1" --use-current-runtime --no-self-contained -p:PublishReadyToRun=true -o "$2")
  if [ -e "$stamp" ] && [ -z "$(find . \( -name bin -o -name obj -o -name .git -o -path ./artifacts -o -path ./pictures \) -prune -o -newer "$stamp" -print | head -n 1)" ]; then return; fi
  touch "$stamp.new"
  echo "Building" >&2
  # The projects form a chain, so more build processes would only cost their start.
  local said; said=$(dotnet "${how[@]}" -c Release -m:1 -v q --nologo 2>&1) || { echo "$said"; return 1; }
  mv "$stamp.new" "$stamp"
}

tools=(dotnet tools/bin/Release/net10.0/Vornic.Tools.dll)
app=(dotnet app/bin/Release/net10.0/Vornic.App.dll)
