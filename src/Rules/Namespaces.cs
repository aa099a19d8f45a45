// The project's global usings name these namespaces, so they exist whatever classes come and go.
namespace ZarnGame { }
namespace MatchMaking { }
namespace Morvia.Game.Entity { }
namespace Morvia.Game.EntityData { }
namespace Morvia.Game.Utilities { }
