namespace ZarnGame;

/// <summary>
/// The reward map is one ring, and a player's place on it follows from all the steps that they have ever walked. The offer, the server's
/// draw and the board on the screen all walk it here, so that they agree.
/// </summary>
public static class RewardMapRing
{
    public const int DieFaces = 6;

    /// <summary>The slots that a throw of 1 to 6 reaches, in that order.</summary>
    public static List<MapSlotEffect_RewardMapBase> GetNextPossibleMove(int currentStep)
    {
        var name = GameModeExcelManager.Instance.GetRandomSetting(EGameMode.AdRewardGame)!.mapFileName;
        var map = MapLoader.Instance.LoadMap(name, null)!;
        map.init();
        var slot = Walk(map, map.startPoints[0], currentStep, out var direction);

        List<MapSlotEffect_RewardMapBase> ahead = [];
        while (ahead.Count < DieFaces)
        {
            slot = map.GetMoveNStepsSlot(1, direction, slot, isFaceDirectionSameWithFlyDirection: true, out direction);
            ahead.Add((MapSlotEffect_RewardMapBase)slot.SlotEffect!);
        }
        return ahead;
    }

    /// <summary>Where a walk of that many steps from the start ends, and the facing there.</summary>
    public static MapGridSlot Walk(FullMapData map, StartPointData start, int steps, out EDirection direction) => map.GetMoveNStepsSlot(
        steps % map.Slots.Length, start.startDirection, new MapSlotCoordinate(start.x, start.y), isFaceDirectionSameWithFlyDirection: true, out direction);
}
