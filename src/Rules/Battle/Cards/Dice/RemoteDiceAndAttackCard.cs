/*
 * Fixes the target's next throw to a face from the level's range, and adds a hit or a heal
 * depending on who the target is. The range from param1 to param2 is defined once, in FacesToTry,
 * and serves the choice offered, the check of the input and the AI's tries. The level row must be
 * set before any of them is used.
 */
namespace ZarnGame;

using static EBattleBState;

/// <summary>The caster picks the target's next throw; an enemy target is also hit, the caster as target is healed.</summary>
public class RemoteDiceAndAttackCard : DiceChoiceCard
{
    protected override List<EBattleBState> SimpleChain => [CardSpec_RemoteDiceNew];

    /// <summary>
    /// Both ends are included: 2 and 5 give 2, 3, 4 and 5. A maximum below the minimum gives no
    /// faces, where Range would throw on a negative count.
    /// </summary>
    protected override IEnumerable<int> FacesToTry
    {
        get
        {
            var (min, max) = ((int)cardLevelExcel!.param1, (int)cardLevelExcel.param2);
            return Enumerable.Range(min, Math.Max(0, max - min + 1));
        }
    }

    public override HashSet<int> GetAllChooseAbleSteps() => [.. FacesToTry];

    /// <summary>
    /// The inherited CheckChoice asks this about otherParam1, so a face outside the level's range
    /// is refused.
    /// </summary>
    public override bool CheckStepIsLegal(int step) => FacesToTry.Contains(step);

    /// <summary>No secret stops this one.</summary>
    public override bool CheckStepCardStoppedByAwake(BattleModel model, UsingCardInput input, out List<DisplayActionBase> actions)
    {
        actions = [];
        return false;
    }

    protected override List<DisplayActionBase> GetStepEffects(BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        var target = model.players[input.targetPlayerIndex];
        var isSelf = target == caster;
        var face = input.otherParam1;
        // An ally other than the caster gets the fixed throw but neither hit nor heal. The
        // effect's name joins side and face, such as DiceControlSelf_3.
        return
        [
            new PerformanceDA($"DiceControl{(isSelf ? "Self" : "Enemy")}_{face}", withTrigger: false, EPerformanceType.FixPosOnMap),
            new DiceControlEffectDA(face, target.playerIndex),
            .. isSelf || !target.IsAllyOf(caster) ? [new ReceiveDamageDA(target.playerIndex, HitOrHeal(isSelf, input))] : Array.Empty<DisplayActionBase>(),
            FixThrows(target.playerIndex, face),
        ];
    }

    /// <summary>
    /// Both cases use param3 and travel in a ReceiveDamageDA; only the kind of DamageData differs.
    /// </summary>
    private DamageData HitOrHeal(bool isHeal, UsingCardInput input)
    {
        var value = (int)cardLevelExcel!.param3;
        return isHeal ? Heal(EDamageSourceType.DiceControll, value, input) : Damage(EDamageSourceType.DiceControll, value, input);
    }
}
