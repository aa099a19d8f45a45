namespace ZarnGame;

/// <summary>What a player's own side has laid on the way that they will walk themselves, and the bombs that they may get back.</summary>
public static class OwnTraps
{
    /// <summary>Three throws, as most traps are gone afterwards, and the slot that sets off a bomb beside it.</summary>
    private const int StepsAhead = 19;
    /// <summary>The part of their full life that a player may lose to the first enemy before they get there, and to each further one.</summary>
    private const float ShareLostToOne = 0.35f, ShareLostToAnother = 0.25f;

    /// <summary>Everything that the current player's side has laid, wherever it lies.</summary>
    public static int Count(BattleModel model)
    {
        var player = model.getCurrentPlayer()!;
        return Enumerable.Range(0, model.mapData.Track.Count)
            .Count(place => model.mapData.SlotToRead(place).slotNPC is { hasRemoved: false, ownerPlayer: { } owner } && owner.IsAllyOf(player));
    }

    /// <summary>What they could do to the player, all together.</summary>
    /// <param name="LostLife">What the next two throws will probably cost, if no card moves anybody.</param>
    /// <param name="Deadly">On how many slots the player could die by their next throw but one, and how many time bombs could kill them.</param>
    public readonly record struct Danger(float LostLife, int Deadly);

    public static Danger Find(BattleModel model, PlayerBase player)
    {
        if (player.currentSlot == null) return default;
        var enemies = model.getEnemyPlayer(player.playerIndex);
        var life = player.currentLife - (ShareLostToOne + (enemies.Count - 1) * ShareLostToAnother) * player.info.maxLife;
        var map = model.mapData;
        var way = WayOf(player, model, StepsAhead);
        var tolls = TollsOf(way, model, player);
        var deadly = tolls.CountDeadly(life, player.BuffsToRead.GetTotalDiceCount() * GameDefinitions.Instance.BATTLE_DICE_MAXVALUE);
        foreach (var carrier in enemies)
            foreach (var buff in carrier.BuffsToRead.Buffs)
                if (buff switch
                {
                    TimeBombBuff bomb => IsDeadly(bomb.GetDamageData(bomb.casterIndex)) && CanMeet(carrier, bomb.stepCount),
                    PartyTimeBombBuff potato => IsDeadly(potato.GetDamage()),
                    _ => false,
                }) deadly++;
        return new(tolls.MeanFor(player), deadly);

        bool IsDeadly(DamageData damage) => DamageOf(damage, model, player) is > 0 and var value && value >= life;

        bool CanMeet(PlayerBase carrier, int steps) =>
            way.Contains(map.Track.PlaceAt(carrier.Place)) || WayOf(carrier, model, steps).Contains(map.Track.PlaceAt(player.Place));
    }

    /// <summary>The life that the next two throws will probably cost the enemy who loses most by what the player's side has laid.</summary>
    public static float CostToEnemies(BattleModel model, PlayerBase player)
    {
        float most = 0;
        foreach (var enemy in model.getEnemyPlayer(player.playerIndex))
            if (enemy.currentSlot != null) most = Math.Max(most, TollsOf(WayOf(enemy, model, StepsAhead), model, player).MeanFor(enemy));
        return most;
    }

    /// <summary>What lies on the way. Bombs also go off, and hit, from the slots beside them.</summary>
    /// <param name="player">Somebody of the side that laid the traps.</param>
    private static Tolls TollsOf(List<int> way, BattleModel model, PlayerBase player)
    {
        int[] ofStops = new int[way.Count], ofPassing = new int[way.Count];
        for (var steps = 0; steps < way.Count; steps++)
        {
            if (model.mapData.SlotToRead(way[steps]).slotNPC is not NPCWithDamageBase { hasRemoved: false } trap) continue;
            var damage = DamageOf(trap.damageData, model, player);
            if (damage <= 0) continue;
            if (trap.HitsInPassing) ofPassing[steps] = damage;
            else
            {
                var reach = trap is BasicBombNPC ? 1 : 0;
                for (var stop = Math.Max(0, steps - reach); stop <= steps + reach && stop < way.Count; stop++) ofStops[stop] += damage;
            }
        }
        return new(ofStops, ofPassing);
    }

    /// <summary>0 if it isn't the doing of the player's own side.</summary>
    private static int DamageOf(DamageData damage, BattleModel model, PlayerBase player) =>
        model.getPlayer(damage.casterIndex) is { } owner && owner.IsAllyOf(player) ? NPCWithDamageBase.ShownValue(damage, owner) : 0;

    private static List<int> WayOf(PlayerBase player, BattleModel model, int steps) =>
        MapDistanceComputer.GetPlaces(model.mapData.Track, player.Place, player.currentDirection, new(EDistanceRule.Front, steps));

    /// <summary>The life that the slots ahead would cost, by the steps that lead there.</summary>
    /// <param name="OfStops">Only if the walk ends there.</param>
    /// <param name="OfPassing">Also if it leads on.</param>
    private readonly record struct Tolls(int[] OfStops, int[] OfPassing)
    {
        /// <summary>On how many slots a throw could end that costs at least that much life.</summary>
        /// <param name="longestThrow">With a car, more than one die is thrown.</param>
        public int CountDeadly(float life, int longestThrow)
        {
            var deadly = 0;
            for (var end = 0; end < OfStops.Length; end++)
                if (OfThrow(Math.Max(0, end - longestThrow), end) is > 0 and var toll && toll >= life) deadly++;
            return deadly;
        }

        /// <summary>Of the player's next two throws together.</summary>
        public float MeanFor(PlayerBase player)
        {
            var throws = AbstractAIDecisionMakerFunctions.PossibleMoves(player);
            var faces = GameDefinitions.Instance.BATTLE_DICE_MAXVALUE;
            float sum = 0;
            foreach (var first in throws)
            {
                sum += OfThrow(0, first);
                for (var second = 1; second <= faces; second++) sum += OfThrow(first, first + second) / (float)faces;
            }
            return sum / throws.Count;
        }

        private int OfThrow(int start, int end)
        {
            if (end >= OfStops.Length) return 0;
            var toll = OfStops[end];
            for (var steps = start + 1; steps <= end; steps++) toll += OfPassing[steps];
            return toll;
        }
    }
}
