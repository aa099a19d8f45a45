namespace ZarnGame;

/// <summary>Numbers for descriptions.</summary>
public static class BuffDescDisplayer
{
    /// <summary>Makes a record's final value the number to show now, with the present percentages of both players.</summary>
    public static void SetDamageWithAllRatio(ref DamageData damage, BattleModel? model)
    {
        if (model?.getPlayer(damage.casterIndex)?.GetAllRatio(EDamageSourceType.Other) is { } caster)
        {
            damage.attackPercentage = caster.attackPercentage;
            damage.baseAttackPercentage = caster.baseAttackPercentage;
            damage.healPercentage = caster.healPercentage;
        }
        if (model?.getPlayer(damage.receiverIndex)?.GetAllRatio(EDamageSourceType.Other) is { } receiver)
            damage.defencePercentage = receiver.defencePercentage;
    }
}
