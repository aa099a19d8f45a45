namespace ZarnGame;

/// <summary>
/// Attack that a passive adds up during the battle. Each passive has a class of its own for it, by which it finds the buff
/// again and never raises another's.
/// </summary>
public abstract class StackingAttackBuff() : AttackandDefenseBuff(
    EBuffSustainRule.Infinity, ATK_value: 0, DEF_value: 0, EBuffType.CharacterPassiveSkillDerived, casterIndex: -1, EBuffUtilityType.Positive)
{
    /// <summary>The passive's name.</summary>
    public string buffName = "";

    /// <summary>One value is added to the attack.</summary>
    public override void ModifySelf(List<float> value)
    {
        if (value is [float increase]) StackBuffValue(increase);
    }

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(Signed(ATK_value), buffName);
}
