/*
 * Holds an attack bonus that grows during the battle. OnTurnStart changes nothing itself: it
 * returns an action that carries the step, and ModifySelf adds such a step to the value that
 * BuffAttack and the description read.
 */
namespace ZarnGame;

/// <summary>Raises attack, more with each of its holder's turns.</summary>
public class GodValkyrieBuff : GodBuffBase
{
    /// <summary>
    /// Starting at 10 with a step of 5, it stands at 25 after three steps.
    /// </summary>
    private int currentBuffValue;
    private readonly int additionalBuffValue;

    public GodValkyrieBuff(int casterIndex, int roundCount, int buffValue, int additionalBuffValue) : base(roundCount, casterIndex)
    {
        godKey = EGodType.Valkyrie;
        utilityType = EBuffUtilityType.PositiveSpirit;
        currentBuffValue = buffValue;
        this.additionalBuffValue = additionalBuffValue;
    }

    protected override int PointsPerThreeRounds => 55;

    public override List<DisplayActionBase>? OnTurnStart(BattleModel model) =>
        [new ModifyBuffDA(buffCarrier.ownerPlayer.playerIndex, buffId, [additionalBuffValue], this)];

    public override void ModifySelf(List<float> value)
    {
        // An empty list is ignored, values after the first are not read, and the cast drops any
        // fraction.
        if (value is [var more, ..]) currentBuffValue += (int)more;
    }

    public override void BuffAttack(DamageData damage, PlayerBase player) => damage.attackPercentage += currentBuffValue;

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        string.Format(base.GetRealDesc(player, dataModel), currentBuffValue, additionalBuffValue);
}
