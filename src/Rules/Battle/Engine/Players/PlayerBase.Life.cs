namespace ZarnGame;

// Life, mana, ingredients and dice.
public partial class PlayerBase
{
    /// <returns>Whether the damage is lethal.</returns>
    /// <param name="executeThisDamage">False only computes the result without applying it.</param>
    public bool ApplyFinalDamage(DamageData damage, bool executeThisDamage)
    {
        var life = currentLife;
        switch (damage.damageType)
        {
            case EDamageType.Heal:
                life += damage.getFinalValue();
                break;
            case EDamageType.DamageOnDeath:
                break;
            default:
                buffCarrier.ApplySecondDefense(damage);
                buffCarrier.ApplyThirdDefence(damage);
                life -= damage.getFinalValue();
                break;
        }
        if (executeThisDamage) currentLife = Math.Max(0, life);
        return life <= 0;
    }

    /// <summary>A record with this player's percentages for a source, without those of wonders.</summary>
    public DamageData GetAllRatio(EDamageSourceType sourceType)
    {
        var ratios = new DamageData(sourceType) { attackPercentage = 100, baseAttackPercentage = 100, healPercentage = 100 };
        buffCarrier.ApplyBuffAttackComputation(ratios);
        ratios.baseAttackPercentage = info.getAttackRatio();
        buffCarrier.OnReceiveHeal(ratios, null);
        buffCarrier.ApplyDefenseAttackComputation(ratios);
        return ratios;
    }

    public float GetLifePercentage() => (float)currentLife * 100 / info.maxLife;

    /// <returns>The change made: mana never falls below 0.</returns>
    public int ModifyMana(int num)
    {
        var before = currentMana;
        currentMana = Math.Max(0, before + num);
        return currentMana - before;
    }

    /// <returns>The change made.</returns>
    public int ModifyPlayerOwnedIngredient(EGuildBossFightIngredientType type, int offset)
    {
        var before = ownedIngredients.GetValueOrDefault(type);
        ownedIngredients[type] = Math.Max(0, before + offset);
        return ownedIngredients[type] - before;
    }

    /// <param name="diceValues">Changed in place when a buff fixes them.</param>
    public RollDiceDA GetRollDiceDA(List<int> diceValues)
    {
        var isLocked = false;
        if (diceBuffQueue.TryPeek(out var diceBuff))
        {
            for (var i = 0; i < diceValues.Count; i++) diceValues[i] = diceBuff.diceValue;
            isLocked = true;
        }
        if (buffCarrier.IsFreezeMoving())
        {
            diceValues.Clear();
            diceValues.Add(0);
            isLocked = true;
        }
        return new RollDiceDA(playerIndex, diceValues, isLocked);
    }
}
