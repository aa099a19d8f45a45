using Engine;

namespace ZarnGame.Battle;

/// <summary>Shows an effect in the colours of the side that it belongs to.</summary>
public abstract class TeamRenderHelper : Component
{
    /// <summary>What a tint changes for this renderer alone.</summary>
    [NotCopied] protected readonly MaterialProperties _block = new();

    public abstract Task SetTeam(TeamType type);
}
