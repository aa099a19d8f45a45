namespace ZarnGame;

public partial class PlayerBase
{
    /// <summary>Whether both are on one team; true for the same player.</summary>
    public bool IsAllyOf(PlayerBase other) => info.belongRace == other.info.belongRace;

    /// <summary>Whether a path or area attack hits this player. It spares the caster, and the caster's team unless team damage is allowed.</summary>
    public bool IsHitBy(PlayerBase caster) =>
        playerIndex != caster.playerIndex && (GameDefinitions.Instance.IS_TEAMKILL || !IsAllyOf(caster));

    /// <summary>Whether both stand on one cell, even if they belong to different copies of the battle.</summary>
    public bool StandsWith(PlayerBase other) =>
        currentSlot is { } here && other.currentSlot is { } there && here.x == there.x && here.y == there.y;

    /// <summary>The player's coordinate, or an off-board coordinate if they have no slot.</summary>
    public MapSlotCoordinate Place => currentSlot?.GetCoordinate() ?? new(TeleportToPosAndHideDA.Nowhere, TeleportToPosAndHideDA.Nowhere);

    /// <summary>
    /// Which way something runs that the player sends ahead from that slot: their facing or, where the track has turned, their way round the ring.
    /// </summary>
    public EDirection WayOnFrom(MapSlotCoordinate place, FullMapData map)
    {
        if (map.getSlot(place) is not { } slot || slot.neighborSlot.ContainsKey(currentDirection)) return currentDirection;
        var alongRing = map.GetTargetDirection_WithClockwise(slot, currentClockDirection);
        return alongRing != EDirection.Middle ? alongRing : slot.FirstDirectionExcept(currentDirection.GetOppositeDirection());
    }

    /// <summary>
    /// Puts the player on the slot. If the track doesn't continue in that direction, as on slots off the ring, the player keeps their facing or takes the
    /// first exit, so that the next step is possible. A dead player stays off the board.
    /// </summary>
    public void StandOn(MapGridSlot slot, EDirection facing)
    {
        if (currentSlot == null) return;
        var ways = slot.neighborSlot;
        if (!ways.ContainsKey(facing))
            facing = ways.ContainsKey(currentDirection) ? currentDirection : slot.FirstDirectionExcept(EDirection.Middle, otherwise: facing);
        currentSlot = slot;
        currentDirection = facing;
    }
}
