// The four inner namespaces are seen everywhere in the game. Where a name stands in two of them,
// the one in Vornic itself is meant (Monster), and the other is written out (Data.Monster).
global using Vornic.Data;
global using Vornic.DataMgr;

namespace Vornic.Data { }

namespace Vornic.DataMgr { }

namespace Vornic.Weapon { }

namespace Vornic.Util { }
