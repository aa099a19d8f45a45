using Engine;

namespace ZarnGame.Client;

/// <summary>A union's line above a list of its members' fights.</summary>
[NeedsRect]
public abstract class SingleGuildRecordPre_Base : Component
{
    [Part] public Text score = null!;
}
