namespace ZarnGame;

public partial class PlayerBase
{
    /// <summary>Of one team; also true for the player himself.</summary>
    public bool IsAllyOf(PlayerBase other) => info.belongRace == other.info.belongRace;

    /// <summary>What hits along a way or in an area spares the caster, and his team unless the rules say otherwise.</summary>
    public bool IsHitBy(PlayerBase caster) =>
        playerIndex != caster.playerIndex && (GameDefinitions.Instance.IS_TEAMKILL || !IsAllyOf(caster));

    /// <summary>On one slot, also when the two belong to different copies of the battle.</summary>
    public bool StandsWith(PlayerBase other) =>
        currentSlot is { } here && other.currentSlot is { } there && here.x == there.x && here.y == there.y;

    /// <summary>Where he stands; a place without a slot when he is off the board.</summary>
    public MapSlotCoordinate Place => currentSlot?.GetCoordinate() ?? new(TeleportToPosAndHideDA.Nowhere, TeleportToPosAndHideDA.Nowhere);

    /// <summary>
    /// Puts the player there. Where the track doesn't go on in that direction, as on slots off the ring, he keeps his
    /// own or takes the first way there is, so that his next step leads somewhere. Whoever died meanwhile stays off the board.
    /// </summary>
    public void StandOn(MapGridSlot slot, EDirection facing)
    {
        if (currentSlot == null) return;
        var ways = slot.neighborSlot;
        if (!ways.ContainsKey(facing))
            facing = ways.ContainsKey(currentDirection) ? currentDirection : slot.FirstDirectionExcept(EDirection.Middle, otherwise: facing);
        (currentSlot, currentDirection) = (slot, facing);
    }
}
