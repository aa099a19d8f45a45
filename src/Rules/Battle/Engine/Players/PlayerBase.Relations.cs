namespace ZarnGame;

public partial class PlayerBase
{
    /// <summary>Of one team; also true for the player himself.</summary>
    public bool IsAllyOf(PlayerBase other) => info.belongRace == other.info.belongRace;

    /// <summary>On one slot, also when the two belong to different copies of the battle.</summary>
    public bool StandsWith(PlayerBase other) =>
        currentSlot is { } here && other.currentSlot is { } there && here.x == there.x && here.y == there.y;
}
