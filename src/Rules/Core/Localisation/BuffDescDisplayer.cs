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
        if (model?.getPlayer(damage.receiverIndex)?.GetAllRatio(EDamageSourceType.Other) is { } receiver) damage.defencePercentage = receiver.defencePercentage;
    }

    /// <summary>What the damage would take or give now.</summary>
    public static int ShownValue(DamageData damage, BattleModel? model)
    {
        damage.attackPercentage = 100;
        damage.baseAttackPercentage = 100;
        damage.healPercentage = 100;
        SetDamageWithAllRatio(ref damage, model);
        return damage.getFinalValue();
    }
}
