/*
 * A wound demon whose roundCount stands for uses. Use answers with a count-down action that takes
 * effect later, so it lowers roundCountForCheck at once to keep several uses in a row from
 * exceeding the limit. InnerModifyTurn makes both counts equal again.
 */
namespace ZarnGame;

/// <summary>Leaves reflected damage alone. Another one of its kind adds uses.</summary>
public class GodDemonBuffV2 : WoundDemonBuffBase
{
    /// <summary>The uses left after the pending count-down actions have been applied.</summary>
    private int roundCountForCheck;

    public GodDemonBuffV2(int casterIndex, int uses, int damageValue) : base(EGodType.DemonV2, casterIndex, uses, damageValue) =>
        roundCountForCheck = uses;

    protected override bool IsProvokedBy(DamageData damage) =>
        !hasRemoved && damage.damageType != EDamageType.ReflectDamage && base.IsProvokedBy(damage);

    protected override List<DisplayActionBase> Use(BattleModel model)
    {
        // With 3 uses and no count-down applied yet, the first two calls lower the check to 2 and
        // 1, and the third removes the spirit.
        if (roundCount <= 1 || roundCountForCheck <= 1) return OnRemoveSelf(model);
        if (hasRemoved) return [];
        roundCountForCheck--;
        return [CountDown()];
    }

    public override void TurnCountDown() => InnerModifyTurn(-1);

    public override void ModifySelf(List<float> value) => InnerModifyTurn(value is [var more, ..] ? (int)more : 0);

    /// <summary>
    /// roundCount changes first and its new value is copied, so 3 with a change of -1 makes both 2.
    /// </summary>
    public void InnerModifyTurn(int change) => roundCountForCheck = roundCount += change;

    public override AbilityBuffBase Clone()
    {
        var copy = (GodDemonBuffV2)base.Clone();
        // The copy starts from roundCount and takes over no pending uses.
        copy.roundCountForCheck = roundCount;
        return copy;
    }
}
