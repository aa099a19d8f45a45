namespace ZarnGame;

/// <summary>What a player's own side has laid on the way that they will walk themselves, and the bombs that they may get back.</summary>
public static class OwnTraps
{
    /// <summary>Three throws, as most traps are gone afterwards, and the slot that sets off a bomb beside it.</summary>
    private const int StepsAhead = 19;
    /// <summary>The part of their full life that a player may lose to the first enemy before they get there, and to each further one.</summary>
    private const float ShareLostToOne = 0.35f, ShareLostToAnother = 0.1f;

    /// <summary>Everything that the current player's side has laid, wherever it lies.</summary>
    public static int Count(BattleModel model)
    {
        var player = model.getCurrentPlayer()!;
        return Enumerable.Range(0, model.mapData.Track.Count)
            .Count(place => model.mapData.SlotToRead(place).slotNPC is { hasRemoved: false, ownerPlayer: { } owner } && owner.IsAllyOf(player));
    }

    /// <summary>How many of them could kill the player by their next throw but one.</summary>
    public static int CountDeadly(BattleModel model, PlayerBase player)
    {
        if (player.currentSlot == null) return 0;
        var enemies = model.getEnemyPlayer(player.playerIndex);
        float life = player.currentLife - (ShareLostToOne + (enemies.Count - 1) * ShareLostToAnother) * player.info.maxLife;
        var map = model.mapData;
        var way = WayOf(player, model, StepsAhead);
        int count = way.Count(place => map.SlotToRead(place).slotNPC is NPCWithDamageBase { hasRemoved: false } trap && IsDeadly(trap.damageData));
        foreach (var carrier in enemies)
            foreach (var buff in carrier.BuffsToRead.Buffs)
                if (buff switch
                {
                    TimeBombBuff bomb => IsDeadly(bomb.GetDamageData(bomb.casterIndex)) && CanMeet(carrier, bomb.stepCount),
                    PartyTimeBombBuff potato => IsDeadly(potato.GetDamage()),
                    _ => false,
                })
                    count++;
        return count;

        bool IsDeadly(DamageData damage) => model.getPlayer(damage.casterIndex) is { } owner && owner.IsAllyOf(player)
            && NPCWithDamageBase.ShownValue(damage, owner) >= life;

        bool CanMeet(PlayerBase carrier, int steps) =>
            way.Contains(map.Track.PlaceAt(carrier.Place)) || WayOf(carrier, model, steps).Contains(map.Track.PlaceAt(player.Place));
    }

    private static List<int> WayOf(PlayerBase player, BattleModel model, int steps) =>
        MapDistanceComputer.GetPlaces(model.mapData.Track, player.Place, player.currentDirection, new(EDistanceRule.Front, steps));
}
