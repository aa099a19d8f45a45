namespace ZarnGame;

// Building blocks that many skills share.
public partial class CharacterActiveSkillCardBase
{
    /// <summary>Costs no mana.</summary>
    public override void PreExecuteAtModel(BattleModel model, UsingCardInput input) => ApplyForecast(model, input);

    /// <summary>Whether the skill would be ready again next round anyway, so that the AI shouldn't save it any longer.</summary>
    public bool IsDue(int round) => IsSkillUsable && CD > 0 && round > CD && round % CD == CD - 1;

    /// <summary>Whoever is on the board and in the skill's area around a slot, in the model's order.</summary>
    protected IEnumerable<PlayerBase> PlayersAround(MapSlotCoordinate center, BattleModel model) => model.alivePlayers.Where(player =>
        MapDistanceComputer.isViablePosition(model.mapData, center, EDirection.Middle, GetArea(), player.currentSlot!.GetCoordinate()));

    /// <summary>Hides the caster's figure while an effect shows the skill.</summary>
    protected static List<DisplayActionBase> HideWhile(PlayerBase caster, List<DisplayActionBase> actions)
    {
        var slot = caster.currentSlot!;
        return
        [
            new TeleportToPosAndHideDA(caster.playerIndex, slot.x, slot.y, caster.currentDirection),
            .. actions,
            new ShowCharacterDA(caster.playerIndex),
        ];
    }

    /// <summary>Takes life from all who were hit, and gives it to the caster.</summary>
    /// <param name="hits">A player for each hit.</param>
    protected static List<DisplayActionBase> Drain(List<PlayerBase> hits, int damageOfOne, PlayerBase caster, MapGridSlot endOfWay) => hits.Count == 0 ? [] :
    [
        new PerformanceDA(
            "VampBoom", hits.ConvertAll(static player => player.currentSlot!), useFirstOneAsTrigger: true, waitAnimFinish: true, AddSortingOrder: 0),
        new AbsorbEffectDA(hits.ConvertAll(static player => player.playerIndex), caster.playerIndex),
        endOfWay.ShowEffect("VampGetHP", waitsForTrigger: true),
        .. hits.Select(player => new ReceiveDamageDA(player.playerIndex, SkillDamage.Hit(caster.playerIndex, damageOfOne))),
        new ReceiveDamageDA(caster.playerIndex, SkillDamage.Heal(caster.playerIndex, hits.Count * damageOfOne)),
    ];
}
