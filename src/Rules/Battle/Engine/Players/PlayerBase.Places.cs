namespace ZarnGame;

public partial class PlayerBase
{
    /// <summary>Of one team; also true for the player himself.</summary>
    public bool IsAllyOf(PlayerBase other) => info.belongRace == other.info.belongRace;

    /// <summary>On one slot, also when the two belong to different copies of the battle.</summary>
    public bool StandsWith(PlayerBase other) =>
        currentSlot is { } here && other.currentSlot is { } there && here.x == there.x && here.y == there.y;

    /// <summary>
    /// Puts the player there. Where the track doesn't go on in that direction, as on slots off the ring, he keeps his
    /// own or takes the first way there is, so that his next step leads somewhere.
    /// </summary>
    public void StandOn(MapGridSlot slot, EDirection facing)
    {
        var ways = slot.neighborSlot;
        if (!ways.ContainsKey(facing))
            facing = ways.ContainsKey(currentDirection) ? currentDirection : slot.FirstDirectionExcept(EDirection.Middle, otherwise: facing);
        (currentSlot, currentDirection) = (slot, facing);
    }
}
