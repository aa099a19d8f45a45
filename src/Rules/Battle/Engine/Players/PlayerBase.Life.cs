namespace ZarnGame;

// Life, mana, ingredients and dice.
public partial class PlayerBase
{
    /// <returns>Whether the damage leaves no life.</returns>
    /// <param name="executeThisDamage">False only asks.</param>
    public bool ApplyFinalDamage(DamageData damage, bool executeThisDamage) => throw new NotImplementedException();

    /// <summary>A record with this player's percentages for a source, without those of wonders.</summary>
    public DamageData GetAllRatio(EDamageSourceType sourceType) => throw new NotImplementedException();

    public float GetLifePercentage() => (float)currentLife * 100 / info.maxLife;

    /// <returns>The change made: mana never falls below 0.</returns>
    public int ModifyMana(int num) => throw new NotImplementedException();

    public int ModifyPlayerOwnedIngredient(EGuildBossFightIngredientType type, int offset) => throw new NotImplementedException();

    public int GetNextTurnStartMana(int currentPlayerIndex, int turn) => throw new NotImplementedException();

    /// <param name="diceValues">Changed in place when a buff fixes them.</param>
    public RollDiceDA GetRollDiceDA(List<int> diceValues) => throw new NotImplementedException();
}
