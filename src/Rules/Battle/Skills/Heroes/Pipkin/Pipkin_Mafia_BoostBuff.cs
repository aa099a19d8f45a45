/*
 * A vehicle buff with extra dice that also rams enemies, both when its holder moves and when they
 * walk past. GetAddBuffPerformance switches the boosted skin and the idle effect on, and
 * OnRemoveSelf switches them off again. The ramming damage is credited to casterIndex, which the
 * creator has to set.
 */
namespace ZarnGame;

/// <summary>More dice, and enemies are rammed. Its holder is its caster.</summary>
public class Pipkin_Mafia_BoostBuff : VehicleBuff
{
    private const string boosterEffect = "CarBooster";
    /// <summary>
    /// Adding and removing the effect both go by this name, so they must keep sharing it.
    /// </summary>
    private const string boosterPlayerEffect = "CarBoosterIdle";

    private const int SkillId = 1312001;

    private readonly int damageValue;

    /// <summary>
    /// There is no parameter for the caster. Pipkin_Mafia_ChCard sets casterIndex right after
    /// construction, and GetDamage relies on it.
    /// </summary>
    public Pipkin_Mafia_BoostBuff(int diceCount, int round, int damageValue) : base(diceCount)
    {
        this.damageValue = damageValue;
        roundCount = round;
        mBuffSustainRule = EBuffSustainRule.TurnEnd;
        buffType = EBuffType.Pipkin_Mafia_Booster;
    }

    /// <summary>
    /// Takes the player's index instead of asking buffCarrier, because the skill card calls it on a
    /// new buff that it hasn't added to anybody.
    /// </summary>
    public List<DisplayActionBase> GetAddBuffPerformance(BattleModel model, int playerIndex) =>
    [
        new ChangePipkin_MafiaSkinDA(playerIndex, isBoostOn: true),
        model.players[playerIndex].currentSlot!.ShowEffect(boosterEffect, waitsForTrigger: true),
        new AddPlayerEffectDA(playerIndex, boosterPlayerEffect, withTrigger: false),
    ];

    public override List<DisplayActionBase> OnRemoveSelf(BattleModel model)
    {
        // A buff that is already removed gives no actions, so skin and effect aren't reset a
        // second time, when a newer boost may be using them.
        if (hasRemoved) return [];
        var holder = buffCarrier.ownerPlayer.playerIndex;
        return
        [
            .. base.OnRemoveSelf(model),
            new RemovePlayerEffectDA(holder, boosterPlayerEffect),
            new ChangePipkin_MafiaSkinDA(holder, isBoostOn: false),
        ];
    }

    public override List<DisplayActionBase>? OnPlayerMoveThrough(BattleModel model) =>
        Ramming.Meet(buffCarrier.ownerPlayer, model, GetSingleDamageDA);

    public override List<DisplayActionBase>? OnOtherPlayerPassBy(BattleModel model, PlayerBase walkingPlayer) =>
        walkingPlayer.IsAllyOf(buffCarrier.ownerPlayer) ? [] : GetSingleDamageDA(walkingPlayer, model);

    /// <summary>
    /// Reports the trigger for the holder first, then hits the player who was met.
    /// </summary>
    public List<DisplayActionBase> GetSingleDamageDA(PlayerBase player, BattleModel model) =>
        [new TriggerBuffDA(buffCarrier.ownerPlayer.playerIndex, this, SkillId, isPositive: true), .. Ramming.Hit(player, GetDamage())];

    public DamageData GetDamage() => Ramming.Damage(damageValue, casterIndex);

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        RowText(BuffDescDisplayer.ShownValue(GetDamage(), dataModel));
}
