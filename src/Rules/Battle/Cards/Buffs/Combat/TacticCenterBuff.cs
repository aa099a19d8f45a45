namespace ZarnGame;

/// <summary>The permanent attack bonus of a tactic center; further centers add to it.</summary>
public class TacticCenterBuff : AttackandDefenseBuff
{
    public readonly int wonderLv;

    /// <summary>What this visit added, in percent.</summary>
    public readonly int gain;

    public TacticCenterBuff(
        int round, float ATK_value, float DEF_value, EBuffType buffType, int casterIndex, EBuffUtilityType utilityType, int wonderLv)
        : base(EBuffSustainRule.Infinity, ATK_value, DEF_value, buffType, casterIndex, utilityType)
    {
        roundCount = round;
        this.wonderLv = wonderLv;
        gain = (int)ATK_value;
    }

    public override void TakeOver(AbilityBuffBase older)
    {
        if (older is TacticCenterBuff former) StackBuffValue(former.ATK_value);
    }

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        RowText(wonderLv, Signed(ATK_value));
}
